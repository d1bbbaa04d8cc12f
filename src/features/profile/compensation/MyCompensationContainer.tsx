import { myCompensationsActionExecute } from '../../../actions/myCompensations'
import { listFrom } from '../../../api/replyShapes'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import type { StoredRecord } from '../form/Field'
import { recordsFrom } from '../form/RecordKind'
import { linksTo, linkToOnly } from '../sections/linksTo'
import { RecordSection, type SectionKind } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { bankSection } from './bankAccounts'
import { previousIncomeSection } from './previousIncome'
import { statutorySection } from './statutoryInfo'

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
  const pay = useLoad(() => call(myCompensationsActionExecute, 'get_userCompensationInfo'))
  const banks = useLoad(() => call(myCompensationsActionExecute, 'get_userBankInfo'))
  const statutory = useLoad(() => call(myCompensationsActionExecute, 'get_userStatutoryInfo'))
  const previous = useLoad(() => call(myCompensationsActionExecute, 'get_userPreviousEmploymentIncome'))
  const statutoryRecords = recordsFrom(statutory.data)
  const previousRecords = recordsFrom(previous.data)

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
        records={listFrom<StoredRecord>(pay.data).slice(-1)}
        hasCustomFields
      />
      <RecordSection
        kind={bankSection}
        read={banks}
        records={recordsFrom(banks.data)}
        {...linksTo({ add: 'click_add_bank_details', edit: 'click_edit_bank_details' }, banks, (props) =>
          open('BankDetailsEditContainer', props),
        )}
        editorTitle="profile.my_compensations.bank_details_edit"
      />
      <RecordSection
        kind={statutorySection}
        read={statutory}
        records={statutoryRecords}
        action={linkToOnly(
          { add: 'click_add_statutory_details', edit: 'click_edit_statutory_details' },
          statutory,
          statutoryRecords,
          (props) => open('StatutoryInformationEditContainer', props),
        )}
        hasCustomFields
      />
      <RecordSection
        kind={previousIncomeSection}
        read={previous}
        records={previousRecords}
        action={linkToOnly(
          {
            add: 'click_add_my_previous_employment_info_details',
            edit: 'click_edit_my_previous_employment_info_details',
          },
          previous,
          previousRecords,
          (props) => open('PrevEmploymentIncomeEdit', props),
        )}
        hasCustomFields
      />
    </SectionScreen>
  )
}
