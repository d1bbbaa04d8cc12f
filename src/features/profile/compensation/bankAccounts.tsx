/*
 * Describes a bank account twice, as rows for a profile section and as fields for a form, and
 * binds the form description to RecordForm. Both sides carry the section name my_bank and repeat
 * the same setting keys, so a renamed key has to change in both. The section shows the bank by
 * bank_name, while the form chooses it by bank_id.
 */
import { myCompensationsActionExecute } from '../../../actions/myCompensations'
import { open } from '../../../platform/navigation'
import { choice } from '../fields/choice'
import { picture } from '../fields/picture'
import { readOnly } from '../fields/readOnly'
import { isBlank, text } from '../fields/text'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { orNone } from '../sections/values'

export const bankSection: SectionKind = {
  section: 'my_bank',
  title: 'profile.my_bank',
  event: 'click_my_bank',
  rows: [
    { title: 'profile.family_card.my_bank_name_on_account', keys: ['my_bank_name_on_account'], value: 'account_name' },
    { title: 'profile.family_card.my_bank_bank_name', keys: ['my_bank_bank_name'], value: 'bank_name' },
    { title: 'profile.family_card.my_bank_bank_code', keys: ['my_bank_bank_code'], value: 'bank_code' },
    {
      title: 'profile.family_card.my_bank_bank_account_number',
      keys: ['my_bank_bank_account_number'],
      value: 'account_number',
    },
    { title: 'common.attachments', keys: [], value: 'attachment', isPicture: true, write: orNone },
  ],
  needsField: /./,
  none: 'profile.family_card.no_bank',
  editorTitle: 'profile.my_compensations.bank_details_edit',
}

/**
 * The code can't be typed in: it depends on bank_id and comes from what the chosen bank brings. It
 * is therefore missing only while the bank choice is shown and nothing is chosen there; an empty
 * code under a chosen bank is accepted.
 */
export const bankForm: FormKind = {
  section: 'my_bank',
  title: 'profile.my_compensations.bank_details',
  fields: [
    text('account_name', {
      title: 'profile.family_card.my_bank_name_on_account',
      placeholder: 'profile.family_card.account_name_eg',
      keys: ['my_bank_name_on_account'],
      required: 'listed',
      isMissing: isBlank,
    }),
    choice('bank_id', {
      title: 'profile.family_card.my_bank_bank_name',
      placeholder: 'profile.family_card.bank_select',
      keys: ['my_bank_bank_name'],
      required: 'listed',
      nameIn: 'bank_name',
      list: 'banks',
      // A bank with the code '012' brings { bank_code: '012' }. One whose code is undefined brings
      // an empty text, so the form gets a definite value instead of undefined.
      brings: ({ code = '' }) => ({ bank_code: code }),
    }),
    readOnly('bank_code', {
      title: 'profile.family_card.my_bank_bank_code',
      keys: ['my_bank_bank_code'],
      required: 'listed',
      dependsOn: 'bank_id',
      // Some banks have none.
      isMissing: (_, { parent, isParentShown }) => isParentShown && !parent,
    }),
    text('account_number', {
      title: 'profile.family_card.my_bank_bank_account_number',
      placeholder: 'profile.family_card.bank_account_num_label',
      keys: ['my_bank_bank_account_number'],
      keyboardType: 'numeric',
      required: 'listed',
      isMissing: isBlank,
      // The numeric keyboard doesn't keep other characters from being pasted, hence this check.
      // '12-34' and '12 34' give the alert and '1234' passes. An empty value holds no such
      // character and passes too; isMissing deals with that. Nothing is checked while the field
      // isn't listed.
      fault: (value, { isListed }) => (isListed && /\D/.test(value) ? 'alert.profile.account_num_err' : undefined),
    }),
    picture('attachment', { title: 'common.attachments', keys: [], nameKey: 'attachment_file_name' }),
  ],
  calls: recordCalls(myCompensationsActionExecute, {
    read: 'get_userBankInfo',
    add: 'post_userBankInfo',
    change: 'put_userBankInfo',
  }),
  open: (props) => open('BankDetailsEditContainer', props),
  events: { add: 'click_add_bank_details', edit: 'click_edit_bank_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  refusalTitle: 'common.oops',
}

export default function BankDetailsEditContainer(props: RecordProps) {
  return <RecordForm kind={bankForm} {...props} />
}
