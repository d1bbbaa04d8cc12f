/*
 * Loads four kinds of records independently and shows each in a section of its own, while
 * SectionScreen gets all four reads together. Three of them are read through the calls of their
 * forms, which also supply the links for editing and adding. Employment has no form, so it is only
 * shown.
 */
import { myDetailsActionExecute } from '../../../actions/myDetails'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { t } from '../../../texts/translator'
import { linksTo, linkToOnly } from '../sections/linksTo'
import { RecordSection, type SectionLink } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { storedRecord } from '../StoredRecord'
import { employmentInfoSection } from './employmentInfo'
import { identificationForm, identificationSection } from './identification'
import { personalInfoForm, personalInfoSection } from './personalInfo'
import { vehicleForm, vehicleSection } from './vehicles'

const firebase = {
  sceneName: 'my_details_screen',
  className: 'MyDetailsScreen',
  logEvent: 'view_my_details_screen',
}

/**
 * With this many cards the link for adding another goes away: two still leave it, three don't.
 */
const MOST_IDENTIFICATIONS = 3

/** Beside the titles of this screen, links are in English whatever the language. */
const inEnglish = (text: string, link: SectionLink) => link && { ...link, text }

/** What the company keeps of the user: person, employment, identity cards and vehicles. */
export default function ProfileDetailsContainer() {
  const { call } = useCall()
  const personal = useLoad(() => personalInfoForm.calls.read(call))
  // Without a form to hold its calls, the action is called directly and its reply read as a list
  // of stored records.
  const employment = useLoad(() => call(myDetailsActionExecute, 'get_userEmploymentInfo').then(as(list(storedRecord))))
  const identification = useLoad(() => identificationForm.calls.read(call))
  const vehicles = useLoad(() => vehicleForm.calls.read(call))
  const identificationLinks = linksTo(identificationForm, identification)
  // A list that hasn't loaded counts as empty, so the limit by itself hides nothing before then.
  const hasAllIdentifications = (identification.data ?? []).length >= MOST_IDENTIFICATIONS
  const vehicleLinks = linksTo(vehicleForm, vehicles)

  // The action must come after the spread links, or the translated one from linksTo would replace
  // the English one. A link that is absent stays absent, since inEnglish only rewords an existing
  // one.
  return (
    <SectionScreen
      headerText={t('profile.profile_details.my_details')}
      firebase={firebase}
      reads={[personal, employment, identification, vehicles]}
    >
      <RecordSection
        kind={personalInfoSection}
        read={personal}
        action={inEnglish('Edit', linkToOnly(personalInfoForm, personal))}
      />
      <RecordSection kind={employmentInfoSection} read={employment} />
      <RecordSection
        kind={identificationSection}
        read={identification}
        {...identificationLinks}
        action={!hasAllIdentifications && inEnglish('Add', identificationLinks.action)}
      />
      <RecordSection
        kind={vehicleSection}
        read={vehicles}
        {...vehicleLinks}
        action={inEnglish('Add', vehicleLinks.action)}
      />
    </SectionScreen>
  )
}
