import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { open } from '../../../platform/navigation'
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
  const { busy, call } = useCall()
  const spouses = useLoad(() => spouseForm.calls.read(call))
  const dependents = useLoad(() => dependentForm.calls.read(call))
  const beneficiaries = useLoad(() => beneficiaryForm.calls.read(call))

  return (
    <SectionScreen
      headerText={t('profile.my_family')}
      firebase={firebase}
      reads={[spouses, dependents, beneficiaries]}
      busy={busy}
    >
      <RecordSection
        kind={spouseSection}
        read={spouses}
        records={spouses.data}
        {...linksTo({ add: 'click_add_spouses_details', edit: 'click_edit_spouses_details' }, spouses, (props) =>
          open('MySpouseEditContainer', props),
        )}
        editorTitle="profile.my_beneficiaries.spouse_details_edit"
      />
      <RecordSection
        kind={dependentSection}
        read={dependents}
        records={dependents.data}
        {...linksTo(
          { add: 'click_add_dependents_details', edit: 'click_edit_dependents_details' },
          dependents,
          (props) => open('MyDependentEditContainer', props),
        )}
        editorTitle="profile.my_beneficiaries.dependent_details_edit"
      />
      <RecordSection
        kind={beneficiarySection}
        read={beneficiaries}
        records={beneficiaries.data}
        {...linksTo(
          { add: 'click_add_beneficiaries_details', edit: 'click_edit_beneficiaries_details' },
          beneficiaries,
          (props) => open('MyBeneficiaryEditContainer', props),
        )}
        editorTitle="profile.my_beneficiaries.beneficiary_details_edit"
      />
    </SectionScreen>
  )
}
