/*
 * Loads work, personal and emergency contacts with three separate reads and lays them out on one
 * screen. One personal reply holds both contacts and addresses, so it is read once and then split
 * between two sections. These share the state of that read and differ only in their data, and
 * SectionScreen gets the read itself just once.
 */
import { myContactsActionExecute } from '../../../actions/myContacts'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { linksTo } from '../sections/linksTo'
import { RecordSection } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { sectionView } from '../sectionView'
import { emergencyContactForm, emergencyContactSection } from './emergencyContacts'
import { personalAddressForm, personalAddressSection } from './personalAddresses'
import { personalContactForm, personalContacts, personalContactSection } from './personalContacts'
import { workContactForm, workContactSection } from './workContact'

const firebase = {
  sceneName: 'my_contacts_screen',
  className: 'MyContactsScreen',
  logEvent: 'view_my_contacts_screen',
}

/** How the user can be reached at work, at home and in an emergency. */
export default function MyContactsContainer() {
  const { call } = useCall()
  const work = useLoad(() => workContactForm.calls.read(call))
  // Called directly, not through a form's calls.read, because each of the two personal forms picks
  // only its own list out of this reply and the screen needs both.
  const read = useLoad(() => call(myContactsActionExecute, 'get_userPersonalContact'))
  const emergency = useLoad(() => emergencyContactForm.calls.read(call))
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const { body, refusal } = read
  const brought = personalContacts(refusal?.data)
  // A refusal may bring some of them all the same. If it doesn't, those of before stay.
  const counts = refusal && (!body || brought.contacts.length > 0 || brought.addresses.length > 0)
  // A refusal that counts takes the place of the body for both sections at once. With no earlier
  // body it counts even if it brings nothing. With an earlier one, a single address is enough, and
  // the contacts then come from the refusal too; two empty lists leave the earlier body in use.
  const personal = counts ? { ...read, body: refusal, isCurrent: true } : read
  const held = personalContacts(personal.body?.data)
  // The spread keeps the state of the read, so both sections agree on it.
  const contacts = { ...personal, data: held.contacts }
  const addresses = { ...personal, data: held.addresses }

  return (
    <SectionScreen headerText={t('profile.my_contacts')} firebase={firebase} reads={[work, personal, emergency]}>
      <RecordSection kind={workContactSection} read={work} {...linksTo(workContactForm, work)} />
      {sectionView(settings, 'personal_contact').isVisible ? (
        <CollapsibleSection title={t('profile.family_card.contacts')} onOpen={() => firebaseLogEvent('click_contacts')}>
          <RecordSection kind={personalContactSection} read={contacts} {...linksTo(personalContactForm, contacts)} />
          <RecordSection kind={personalAddressSection} read={addresses} {...linksTo(personalAddressForm, addresses)} />
        </CollapsibleSection>
      ) : null}
      <RecordSection kind={emergencyContactSection} read={emergency} {...linksTo(emergencyContactForm, emergency)} />
    </SectionScreen>
  )
}
