/*
 * Reads salary, bank accounts, statutory details and previous income separately, and shows each in
 * a section of its own. SectionScreen gets all four reads together, while each RecordSection gets
 * its own. The last three sections also link to forms, and their reads come from the descriptions
 * of those forms.
 */
import { myCompensationsActionExecute } from '../../../actions/myCompensations'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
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

/**
 * The salary section is given no link to a form, unlike the others on this screen.
 */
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
  hasCustomFields: true,
}

/** What the user earns, where it is paid to, and what is deducted. */
export default function MyCompensationContainer() {
  const { call } = useCall()
  // The reply is read as a plain list, without the identifier filter of storedRecords. The section
  // below takes slice(-1) of it: of three salaries the third, and of an empty list still an empty
  // one.
  const pay = useCompensation(() =>
    call(myCompensationsActionExecute, 'get_userCompensationInfo').then(as(list(storedRecord))),
  )
  // Reading through the calls of the form keeps this screen and the form on the same request.
  const banks = useCompensation(() => bankForm.calls.read(call))
  const statutory = useCompensation(() => statutoryForm.calls.read(call))
  const previous = useCompensation(() => previousIncomeForm.calls.read(call))

  return (
    <SectionScreen
      headerText={t('profile.my_compensation')}
      firebase={firebase}
      reads={[pay, banks, statutory, previous]}
    >
      {/* The list goes back to the first salary. */}
      <RecordSection kind={compensationSection} read={{ ...pay, data: pay.data.slice(-1) }} />
      <RecordSection kind={bankSection} read={banks} {...linksTo(bankForm, banks)} />
      <RecordSection kind={statutorySection} read={statutory} action={linkToOnly(statutoryForm, statutory)} />
      <RecordSection kind={previousIncomeSection} read={previous} action={linkToOnly(previousIncomeForm, previous)} />
    </SectionScreen>
  )
}
