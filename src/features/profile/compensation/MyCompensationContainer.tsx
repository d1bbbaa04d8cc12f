import { myCompensationsActionExecute } from '../../../actions/myCompensations'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { linksTo, linkToOnly } from '../sections/linksTo'
import { RecordSection, type SectionKind } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { storedRecord } from '../StoredRecord'
import { bankForm, bankSection } from './bankAccounts'
import { previousIncomeForm, previousIncomeSection } from './previousIncome'
import { statutoryForm, statutorySection } from './statutoryInfo'
import { useCompensation } from './useCompensation'

const firebase = {
  sceneName: 'my_compensation_screen',
  className: 'MyCompensationScreen',
  logEvent: 'view_my_compensation_screen',
}

const compensationSection: SectionKind = {
  section: 'my_compensation',
  title: 'profile.my_compensation',
  event: 'click_my_compensation',
  rows: [
    { title: 'profile.family_card.currency', keys: ['my_compensation_currency'], value: 'currency' },
    { title: 'profile.family_card.annual_salary', keys: ['my_compensation_annual_salary'], value: 'salary_rate' },
    { title: 'profile.family_card.pay_frequency', keys: ['my_compensation_pay_frequency'], value: 'pay_type' },
  ],
  none: 'profile.family_card.no_compensation',
}

/** What the user earns, where it is paid to, and what is deducted. */
export default function MyCompensationContainer() {
  const { busy, call } = useCall()
  const pay = useCompensation(() =>
    call(myCompensationsActionExecute, 'get_userCompensationInfo').then(as(list(storedRecord))),
  )
  const banks = useCompensation(() => bankForm.calls.read(call))
  const statutory = useCompensation(() => statutoryForm.calls.read(call))
  const previous = useCompensation(() => previousIncomeForm.calls.read(call))

  return (
    <SectionScreen
      headerText={t('profile.my_compensation')}
      firebase={firebase}
      reads={[pay, banks, statutory, previous]}
      busy={busy}
    >
      <RecordSection
        kind={compensationSection}
        read={pay}
        // The list goes back to the first salary.
        records={pay.records.slice(-1)}
        hasCustomFields
      />
      <RecordSection
        kind={bankSection}
        read={banks}
        records={banks.records}
        {...linksTo({ add: 'click_add_bank_details', edit: 'click_edit_bank_details' }, banks, (props) =>
          open('BankDetailsEditContainer', props),
        )}
        editorTitle="profile.my_compensations.bank_details_edit"
      />
      <RecordSection
        kind={statutorySection}
        read={statutory}
        records={statutory.records}
        action={linkToOnly(
          { add: 'click_add_statutory_details', edit: 'click_edit_statutory_details' },
          statutory,
          (props) => open('StatutoryInformationEditContainer', props),
        )}
        hasCustomFields
      />
      <RecordSection
        kind={previousIncomeSection}
        read={previous}
        records={previous.records}
        action={linkToOnly(
          {
            add: 'click_add_my_previous_employment_info_details',
            edit: 'click_edit_my_previous_employment_info_details',
          },
          previous,
          (props) => open('PrevEmploymentIncomeEdit', props),
        )}
        hasCustomFields
      />
    </SectionScreen>
  )
}
