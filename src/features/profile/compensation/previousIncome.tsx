/*
 * Describes income from earlier employers, once as rows to read and once as a form to fill in, and
 * gives the form to RecordForm. The two share the key constants at the top, so settings are named
 * in one place for both. The form builds its three totals and two dates through the small helpers
 * total and payDate, which hold the rules common to their fields.
 */
import { myCompensationsActionExecute } from '../../../actions/myCompensations'
import { number } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import type { TextKey } from '../../../texts/translator'
import { addDays, todaysDate } from '../../../ui/calendarDates'
import { amount } from '../fields/amount'
import { date } from '../fields/date'
import type { Field } from '../fields/Field'
import { heading } from '../fields/heading'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { writeDate } from '../sections/values'

/**
 * These five keys tie a row to the form field for the same value. Each heading in the form also
 * lists the keys of the fields below it, so a field added under a heading needs its key in that
 * list as well.
 */
const FROM = 'my_previous_employment_info_from'
const TO = 'my_previous_employment_info_to'
const GROSS = 'my_previous_employment_info_total_gross_remuneration'
const EPF = 'my_previous_employment_info_total_epf_contribution'
const TAX = 'my_previous_employment_info_total_income_tax_deducted'

export const previousIncomeSection: SectionKind = {
  section: 'my_previous_employment_info',
  title: 'profile.my_previous_income',
  event: 'click_my_previous_employment_info',
  rows: [
    { title: 'common.from', keys: [FROM], value: 'from_date', write: writeDate },
    { title: 'common.to', keys: [TO], value: 'to_date', write: writeDate },
    { title: 'profile.family_card.total_remuneration', keys: [GROSS], value: 'total_gross_remuneration' },
    { title: 'profile.family_card.total_epf_contribute', keys: [EPF], value: 'total_epf_contribution' },
    { title: 'profile.family_card.total_income_tax_deducted', keys: [TAX], value: 'total_income_tax_deducted' },
  ],
  needsField: /./,
  none: 'profile.family_card.no_employment',
  hasCustomFields: true,
}

/**
 * The send below must stay after the spread, or one that comes from amount would replace it. An
 * emptied field sends 0. The ?? matters for a total of zero: with || a number 0 would be dropped
 * and the text '0' sent in its place. A text such as 'abc' that gives no number is sent unchanged.
 */
const total = (name: string, key: string, title: TextKey, placeholder: TextKey): Field => ({
  ...amount(name, { title, placeholder, keys: [key], keyboardType: 'decimal-pad', required: 'shown' }),
  // One that can't be read goes back as it came.
  send: (value) => ({ [name]: number(value) ?? (value || 0) }),
})

/** The present employer pays from today on. */
const yesterday = () => addDays(todaysDate(), -1)

/**
 * The limit is passed as a function, not as a date, so it isn't frozen when the module loads. On
 * 10 May the latest day is 9 May, and an app left open past midnight can still get the new limit.
 */
const payDate = (name: string, key: string, title: TextKey) =>
  date(name, { title, keys: [key], required: 'shown', max: yesterday })

export const previousIncomeForm: FormKind = {
  section: 'my_previous_employment_info',
  title: 'profile.my_compensations.previous_employment_info',
  fields: [
    heading('totals', { title: 'profile.family_card.total_year', keys: [GROSS, EPF, TAX] }),
    total(
      'total_gross_remuneration',
      GROSS,
      'profile.family_card.total_gross_remuneration',
      'profile.family_card.total_gross_remuneration_eg',
    ),
    total(
      'total_epf_contribution',
      EPF,
      'profile.family_card.total_epf_contribution',
      'profile.family_card.total_epf_contribution_eg',
    ),
    total(
      'total_income_tax_deducted',
      TAX,
      'profile.family_card.total_income_tax_deducted',
      'profile.family_card.total_tax_deduct_eg',
    ),
    heading('period', { title: 'profile.family_card.payment_period', keys: [FROM, TO] }),
    payDate('from_date', FROM, 'profile.family_card.from_date'),
    payDate('to_date', TO, 'profile.family_card.to_date'),
  ],
  calls: recordCalls(myCompensationsActionExecute, {
    read: 'get_userPreviousEmploymentIncome',
    add: 'post_userPreviousEmploymentInfo',
    change: 'put_userPreviousEmploymentInfo',
  }),
  isSingle: true,
  hasCustomFields: true,
  // This name is a text equal to that of the component below; renaming the component doesn't
  // change it.
  open: (props) => open('PrevEmploymentIncomeEdit', props),
  events: {
    add: 'click_add_my_previous_employment_info_details',
    edit: 'click_edit_my_previous_employment_info_details',
  },
  leaveQuestion: 'profile.family_card.changes_alert',
  refusalTitle: 'common.oops',
}

export default function PrevEmploymentIncomeEdit(props: RecordProps) {
  return <RecordForm kind={previousIncomeForm} {...props} />
}
