import { myContactsActionExecute } from '../../../actions/myContacts'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { linksTo } from '../sections/linksTo'
import { RecordSection } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { sectionView } from '../sectionView'
import { emergencyContactForm, emergencyContactSection } from './emergencyContacts'
import { personalAddressSection } from './personalAddresses'
import { personalContacts, personalContactSection } from './personalContacts'
import { workContactForm, workContactSection } from './workContact'

const firebase = {
  sceneName: 'my_contacts_screen',
  className: 'MyContactsScreen',
  logEvent: 'view_my_contacts_screen',
}

/** How the user can be reached at work, at home and in an emergency. */
export default function MyContactsContainer() {
  const { busy, call } = useCall()
  const work = useLoad(() => workContactForm.calls.read(call))
  const read = useLoad(() => call(myContactsActionExecute, 'get_userPersonalContact'))
  const emergency = useLoad(() => emergencyContactForm.calls.read(call))
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const { body, refusal } = read
  const brought = personalContacts(refusal?.data)
  // A refusal may bring some of them all the same. If it doesn't, those of before stay.
  const counts = refusal && (!body || brought.contacts.length > 0 || brought.addresses.length > 0)
  const personal = counts ? { ...read, body: refusal, isCurrent: true } : read
  const { contacts, addresses } = personalContacts(personal.body?.data)

  return (
    <SectionScreen
      headerText={t('profile.my_contacts')}
      firebase={firebase}
      reads={[work, personal, emergency]}
      busy={busy}
    >
      <RecordSection
        kind={workContactSection}
        read={work}
        records={work.data}
        onEdit={
          linksTo({ add: 'click_add_work_contact_details', edit: 'click_edit_work_contact_details' }, work, (props) =>
            open('MyContactsWorkEditContainer', props),
          ).onEdit
        }
        hasCustomFields
      />
      {sectionView(settings, 'personal_contact').isVisible ? (
        <CollapsibleSection title={t('profile.family_card.contacts')} onOpen={() => firebaseLogEvent('click_contacts')}>
          <RecordSection
            kind={personalContactSection}
            read={personal}
            records={contacts}
            {...linksTo(
              { add: 'click_add_personal_contact_details', edit: 'click_edit_personal_contact_details' },
              personal,
              (props) => open('MyContactsPersonalEditContainer', props),
            )}
            editorTitle="profile.my_contact.personal_contact_edit"
          />
          <RecordSection
            kind={personalAddressSection}
            read={personal}
            records={addresses}
            {...linksTo(
              { add: 'click_add_personal_address_details', edit: 'click_edit_personal_address_details' },
              personal,
              (props) => open('MyContactsPersonalAddressEditContainer', props),
            )}
          />
        </CollapsibleSection>
      ) : null}
      <RecordSection
        kind={emergencyContactSection}
        read={emergency}
        records={emergency.data}
        {...linksTo(
          { add: 'click_add_emergency_contact_details', edit: 'click_edit_emergency_contact_details' },
          emergency,
          (props) => open('MyContactsEmergencyEditContainer', props),
        )}
        editorTitle="profile.my_contact.emergency_details_edit"
      />
    </SectionScreen>
  )
}
