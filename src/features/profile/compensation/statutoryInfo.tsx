/*
 * Describes statutory details, such as EPF, SOCSO, income tax and zakat, as rows for a section and
 * as fields for a form, and gives the form to RecordForm. In the form, several ticks decide
 * whether the fields that belong to them apply, through rules made by ticked that look at the
 * current values. Rows and fields often differ in the property they use: the tax branch is shown
 * by its name but chosen by its id.
 */
import { myCompensationsActionExecute } from '../../../actions/myCompensations'
import { number, text as textOf } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { amount } from '../fields/amount'
import { choice } from '../fields/choice'
import type { FieldRules } from '../fields/Field'
import { text } from '../fields/text'
import { tick } from '../fields/tick'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { orNone } from '../sections/values'
import { shows } from '../sectionView'

/**
 * The old IC number has no setting key, so its value alone decides: Boolean lets the row through
 * only when there is something to show. The income tax number goes through orNone instead and has
 * no such condition.
 */
export const statutorySection: SectionKind = {
  section: 'my_statutory',
  title: 'profile.my_statutory',
  event: 'click_my_statutory',
  rows: [
    { title: 'profile.family_card.epf_number', keys: ['my_statutory_epf_number'], value: 'epf_number' },
    {
      title: 'profile.family_card.epf_contribution',
      keys: ['my_statutory_epf_contribution'],
      value: 'epf_contribution',
      // A rate of 11 becomes '11%'. Zero and a rate that can't be read as a number give undefined,
      // so no bare '%' or '0%' is written. The number serves only as the test; the text is made
      // from the rate as it came.
      write: (rate) => (number(rate) ? `${textOf(rate)}%` : undefined),
    },
    {
      title: 'profile.family_card.old_ic_num',
      keys: [],
      value: 'old_ic_number',
      when: Boolean,
    },
    { title: 'profile.family_card.socso_number', keys: ['my_statutory_socso_number'], value: 'socso_number' },
    {
      title: 'profile.family_card.income_tax_number',
      keys: ['my_statutory_income_tax_number'],
      value: 'income_tax_number',
      write: orNone,
    },
    {
      title: 'profile.family_card.income_tax_branch',
      keys: ['my_statutory_income_tax_branch'],
      value: 'income_tax_branch_name',
    },
  ],
  needsField: /./,
  none: 'profile.family_card.no_statutory',
  hasCustomFields: true,
}

/**
 * A list, because both keys and shows take one. The tick below uses it twice, so that the setting
 * which governs the tick also decides whether it is sent.
 */
const EPF = ['my_statutory_epf_contribution']

/**
 * Makes a rule for the field that a tick opens. Only a real true counts: with { use_old_ic: 'true'
 * }, { use_old_ic: 1 } or no value at all, ticked('use_old_ic') gives false.
 */
const ticked =
  (name: string): FieldRules['when'] =>
  (values) =>
    values[name] === true

/**
 * The name given to ticked must be exactly that of a tick in this list; a misspelt one finds
 * undefined and the rule is never met. Zakat has two fields that hang on one tick, whereas the EPF
 * number hangs on none, although it stands between the EPF tick and the rate. The old IC number is
 * held as old_ic_number but has old_id_number as its name for sending.
 */
export const statutoryForm: FormKind = {
  section: 'my_statutory',
  title: 'profile.my_compensations.statutory_info',
  fields: [
    tick('is_fresh_graduate', { title: 'profile.family_card.fresh_graduate', keys: [] }),
    tick('contribute_to_epf', {
      title: 'profile.family_card.epf_contribution',
      keys: EPF,
      // The value is ignored and only the view is asked, so an unticked box is sent as well as a
      // ticked one. Testing the value here would leave the server unaware that a contribution was
      // switched off.
      isSent: (_, view) => shows(view, EPF),
    }),
    text('epf_number', {
      title: 'profile.family_card.epf_number',
      placeholder: 'profile.family_card.epf_num_eg',
      keys: ['my_statutory_epf_number'],
      required: 'listedAlone',
    }),
    amount('epf_contribution', {
      title: 'profile.family_card.epf_contribution',
      placeholder: 'profile.family_card.employee_contribution_eg',
      keys: ['my_statutory_epf_contribution'],
      when: ticked('contribute_to_epf'),
    }),
    choice('income_tax_branch_id', {
      title: 'profile.family_card.income_tax_branch',
      placeholder: 'profile.family_card.income_tax_select',
      keys: ['my_statutory_income_tax_branch'],
      required: 'listedAlone',
      nameIn: 'income_tax_branch_name',
      list: 'taxBranches',
    }),
    text('income_tax_number', {
      title: 'profile.family_card.income_tax_number',
      placeholder: 'profile.family_card.income_tax_num_eg',
      keys: ['my_statutory_income_tax_number'],
      required: 'listedAlone',
    }),
    tick('contribute_to_eis', { title: 'profile.family_card.eis_contribution', keys: [] }),
    tick('contribute_to_socso', {
      title: 'profile.family_card.contribute_to_socso',
      keys: ['my_statutory_socso_number'],
    }),
    text('socso_number', {
      title: 'profile.family_card.contribute_to_socso',
      placeholder: 'profile.family_card.socso_num_eg',
      keys: ['my_statutory_socso_number'],
      when: ticked('contribute_to_socso'),
    }),
    tick('use_old_ic', { title: 'profile.family_card.use_old_ic', keys: [] }),
    text('old_ic_number', {
      title: 'profile.family_card.old_id_card',
      placeholder: 'profile.family_card.old_id_card_eg',
      keys: [],
      when: ticked('use_old_ic'),
      sentAs: 'old_id_number',
    }),
    tick('contribute_to_zakat', { title: 'profile.family_card.zakat_contribution', keys: [] }),
    text('zakat_number', {
      title: 'profile.family_card.zakat_num',
      placeholder: 'profile.family_card.zakat_num_eg',
      keys: [],
      when: ticked('contribute_to_zakat'),
    }),
    amount('zakat_amount', {
      title: 'profile.family_card.zakat_amt',
      placeholder: 'profile.family_card.zakat_amt_eg',
      keys: [],
      when: ticked('contribute_to_zakat'),
      keyboardType: 'decimal-pad',
    }),
  ],
  calls: recordCalls(myCompensationsActionExecute, {
    read: 'get_userStatutoryInfo',
    add: 'post_userStatutoryInfo',
    change: 'put_userStatutoryInfo',
  }),
  isSingle: true,
  hasCustomFields: true,
  open: (props) => open('StatutoryInformationEditContainer', props),
  events: { add: 'click_add_statutory_details', edit: 'click_edit_statutory_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  refusalTitle: 'common.oops',
}

export default function StatutoryInformationEditContainer(props: RecordProps) {
  return <RecordForm kind={statutoryForm} {...props} />
}
