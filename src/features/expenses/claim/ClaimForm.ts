import type { Id } from '../../../api/byValue'
import { flag, list, maybe, type Read, record, type RecordOf, text, type ValueOf } from '../../../api/readers'
import type { BegunRequest } from '../../../requests/BegunRequest'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { areTooLarge, type PickedAttachment } from '../../../ui/attachments'
import { sum } from '../amounts'
import { currency, getCurrency, hasSst } from '../Currency'
import { type ExpensePolicy, hasTravelRequest } from '../ExpensePolicy'
import { rulesOf } from '../generations'
import { type ApprovedTravelRequest, selectedTravelRequest } from './SelectedTravelRequest'

export const enteredField = record({ name: text, value: text })

const pickedAttachment: Read<PickedAttachment> = record({
  uri: text,
  file_type: text,
  content: text,
  name: text,
  file_size: sum,
})

/** What the forms of all kinds of claims hold. Read from nothing, it is that of a blank one. */
export const claimFields = {
  selectedTravelRequest: maybe(selectedTravelRequest),
  currency: maybe(currency),
  /** Undefined where nobody was asked. */
  is_sst: maybe(flag),
  receipt_number: text,
  merchant_name: text,
  description: text,
  /** One for each extra field of the policy, in its order. */
  extra_fields: list(enteredField),
  attachments: list(pickedAttachment),
}
export type ClaimForm = RecordOf<typeof claimFields>

/** What the form of any claim needs before anything is entered. */
export interface ClaimOpening {
  expense_policy_detail: ExpensePolicy
  expense_request_type: RequestListContext<'expense'>
  /** Those that a claim which was begun or sent before can be linked to; nothing where they could not be loaded. */
  travelRequests?: ApprovedTravelRequest[]
  begun?: BegunRequest
}

/** What the form of a claim is opened with. */
export interface ClaimFormProps<Form extends ClaimForm> extends ClaimOpening {
  /** What was entered before: in a draft, or in a claim that is sent again. */
  user_data?: Partial<Form>
}

/** The extra fields with what was entered into them. Names may differ only in letter case, so their place tells them apart. */
const extraFields = ({ extra_fields }: ExpensePolicy, entered: ValueOf<typeof enteredField>[]) =>
  extra_fields.map(({ name }, index) => {
    const same = entered[index]?.name === name ? entered[index] : entered.find((field) => field.name === name)
    return { name, value: same?.value ?? '' }
  })

/** A form as it opens under a policy, whatever the kind of claim. */
export const initialClaim = <Form extends ClaimForm>(policy: ExpensePolicy, form: Form): Form => ({
  ...form,
  selectedTravelRequest: hasTravelRequest(policy) ? form.selectedTravelRequest : undefined,
  currency: form.currency ?? getCurrency(policy.currencies),
  is_sst: rulesOf(policy).asksForSst ? Boolean(form.is_sst) : form.is_sst,
  extra_fields: extraFields(policy, form.extra_fields),
})

export const isBlank = (text: string): boolean => text.trim() === ''

export type Check = [isFaulty: boolean, text: string]

const missingFields = (policy: ExpensePolicy, { extra_fields }: ClaimForm): Check[] =>
  extra_fields.map(({ name, value }, index) => [
    Boolean(policy.extra_fields[index]?.is_required) && isBlank(value),
    t('expense.expense_form_errors.field_required', { fieldName: name }),
  ])

const textsOf = (checks: Check[]): string[] => checks.filter(([isFaulty]) => isFaulty).map(([, text]) => text)

/** The texts of the faults that are there, in their order. The extra fields come first in every kind. */
export function faultsOf(policy: ExpensePolicy, form: ClaimForm, checks: Check[]): string[] {
  const missing = textsOf(missingFields(policy, form))
  return missing.length > 0 && rulesOf(policy).checksInSteps ? missing : [...missing, ...textsOf(checks)]
}

/** What may be missing in any claim. Each kind tells it in an order of its own. */
export function claimFaults(policy: ExpensePolicy, form: ClaimForm) {
  const { receipt_number, merchant_name, description, attachments, selectedTravelRequest } = form
  return {
    travelRequest: [
      policy.require_travel_request && !selectedTravelRequest,
      t('expense.expense_form_errors.travel_request_error'),
    ],
    receiptNumber: [
      policy.required_receipt_number && isBlank(receipt_number),
      t('expense.expense_form_errors.receipt_num_error'),
    ],
    merchantName: [
      policy.required_merchant_name && isBlank(merchant_name),
      t('expense.expense_form_errors.merchant_name_error'),
    ],
    description: [
      policy.required_description && isBlank(description),
      t('expense.expense_form_errors.description_error'),
    ],
    fileSize: [areTooLarge(attachments), t('expense.expense_form_errors.file_size_error')],
    attachment: [
      policy.required_attachment && attachments.length === 0,
      t('expense.expense_form_errors.attachment_error'),
    ],
  } satisfies Record<string, Check>
}

/** All that the form holds. What was chosen goes by its identifier, and a file by its name and content. */
interface ClaimBody extends Omit<ClaimForm, 'currency' | 'selectedTravelRequest' | 'attachments' | 'extra_fields'> {
  company_expense_policy_id: Id
  currency_id?: Id
  user_travel_request_id: Id | null
  attachments: Pick<PickedAttachment, 'content' | 'name'>[]
  extra_fields?: ClaimForm['extra_fields']
}

/** What every kind of claim sends. */
export const claimBody = (policy: ExpensePolicy, form: ClaimForm): ClaimBody => ({
  company_expense_policy_id: policy.company_expense_policy_id,
  currency_id: form.currency?.id,
  is_sst: form.is_sst && hasSst(form.currency),
  receipt_number: form.receipt_number,
  merchant_name: form.merchant_name,
  description: form.description,
  attachments: form.attachments.map(({ content, name }) => ({ content, name })),
  user_travel_request_id: form.selectedTravelRequest?.id ?? null,
  ...(form.extra_fields.length > 0 ? { extra_fields: form.extra_fields } : {}),
})
