/*
 * Loads the spouses, dependents and beneficiaries and shows each group as its own section on one
 * screen. The three reads share one call function but have separate results. SectionScreen gets
 * the three results together, while each RecordSection gets its own, plus links built from the
 * matching form and that same result.
 */
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { t } from '../../../texts/translator'
import { linksTo } from '../sections/linksTo'
import { RecordSection } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { beneficiaryForm, beneficiarySection } from './beneficiaries'
import { dependentForm, dependentSection } from './dependents'
import { spouseForm, spouseSection } from './spouses'

const firebase = {
  sceneName: 'my_family_and_beneficiaries_screen',
  className: 'MyFamilyAndBeneficiariesScreen',
  logEvent: 'view_my_family_and_beneficiaries_screen',
}

/** The user's family, and who receives what the company pays after the user's death. */
export default function FamilyBeneficiariesContainer() {
  const { call } = useCall()
  // The request is wrapped in a function, so useLoad decides when it runs. These are hooks and
  // must stay unconditional and in this order.
  const spouses = useLoad(() => spouseForm.calls.read(call))
  const dependents = useLoad(() => dependentForm.calls.read(call))
  const beneficiaries = useLoad(() => beneficiaryForm.calls.read(call))

  return (
    <SectionScreen headerText={t('profile.my_family')} firebase={firebase} reads={[spouses, dependents, beneficiaries]}>
      <RecordSection kind={spouseSection} read={spouses} {...linksTo(spouseForm, spouses)} />
      <RecordSection kind={dependentSection} read={dependents} {...linksTo(dependentForm, dependents)} />
      <RecordSection kind={beneficiarySection} read={beneficiaries} {...linksTo(beneficiaryForm, beneficiaries)} />
    </SectionScreen>
  )
}
