import { isOn } from '../../../api/byValue'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { areTooLarge, type PickedAttachment } from '../../../ui/attachments'
import { type Currency, getCurrency, hasSst } from '../Currency'
import { type ExpensePolicy, hasTravelRequest } from '../ExpensePolicy'
import type { ApprovedTravelRequest, SelectedTravelRequest } from './SelectedTravelRequest'

export interface EnteredField {
  name: string
  value: string
}

/** What the forms of all kinds of claims hold. */
export interface ClaimForm {
  selectedTravelRequest?: SelectedTravelRequest
  currency?: Currency
  is_sst: boolean
  receipt_number: string
  merchant_name: string
  description: string
  /** One for each extra field of the policy, in its order. */
  extra_fields: EnteredField[]
  attachments: PickedAttachment[]
}

/** What the form of a claim is opened with. */
export interface ClaimFormProps<Form extends ClaimForm> {
  expense_policy_detail: ExpensePolicy
  expense_request_type: RequestListContext<'expense'>
  /** Those that the claim can be linked to; nothing where they could not be loaded. */
  travelRequests?: ApprovedTravelRequest[]
  /** What was entered before: in a draft, or in a claim that is sent again. */
  user_data?: Partial<Form>
  /** The draft that it comes from. */
  draftId?: number
}

/** The extra fields with what was entered into them. Names may differ only in letter case, so their place tells them apart. */
const extraFields = ({ extra_fields }: ExpensePolicy, entered: EnteredField[] = []): EnteredField[] =>
  extra_fields.map(({ name }, index) => {
    const same = entered[index]?.name === name ? entered[index] : entered.find((field) => field.name === name)
    return { name, value: same?.value ?? '' }
  })

/** The values with which the form of any claim opens. */
export function initialClaim(policy: ExpensePolicy, entered: Partial<ClaimForm> = {}): ClaimForm {
  return {
    selectedTravelRequest: hasTravelRequest(policy) ? entered.selectedTravelRequest : undefined,
    currency: entered.currency ?? getCurrency(policy.currencies),
    is_sst: entered.is_sst ?? false,
    receipt_number: entered.receipt_number ?? '',
    merchant_name: entered.merchant_name ?? '',
    description: entered.description ?? '',
    extra_fields: extraFields(policy, entered.extra_fields),
    attachments: entered.attachments ?? [],
  }
}

export const isBlank = (text: string): boolean => text.trim() === ''

/** The texts of the faults that are there, in their order. */
export const faultsOf = (checks: [isFaulty: boolean, text: string][]): string[] =>
  checks.filter(([isFaulty]) => isFaulty).map(([, text]) => text)

/** What may be missing in any claim. Each kind tells it in an order of its own. */
export function claimFaults(policy: ExpensePolicy, form: ClaimForm) {
  const { receipt_number, merchant_name, description, attachments, selectedTravelRequest } = form
  return {
    /** Come first in every kind. */
    links: [
      ...form.extra_fields.map(({ name, value }, index): [boolean, string] => [
        isOn(policy.extra_fields[index]?.is_required) && isBlank(value),
        t('expense.expense_form_errors.field_required', { fieldName: name }),
      ]),
      [
        isOn(policy.require_travel_request) && !selectedTravelRequest,
        t('expense.expense_form_errors.travel_request_error'),
      ],
    ] satisfies [boolean, string][],
    receiptNumber: [
      isOn(policy.required_receipt_number) && isBlank(receipt_number),
      t('expense.expense_form_errors.receipt_num_error'),
    ],
    merchantName: [
      isOn(policy.required_merchant_name) && isBlank(merchant_name),
      t('expense.expense_form_errors.merchant_name_error'),
    ],
    description: [
      isOn(policy.required_description) && isBlank(description),
      t('expense.expense_form_errors.description_error'),
    ],
    fileSize: [areTooLarge(attachments), t('expense.expense_form_errors.file_size_error')],
    attachment: [
      isOn(policy.required_attachment) && attachments.length === 0,
      t('expense.expense_form_errors.attachment_error'),
    ],
  } satisfies Record<string, [boolean, string] | [boolean, string][]>
}

/** What every kind of claim sends. */
export const claimBody = (policy: ExpensePolicy, form: ClaimForm) => ({
  company_expense_policy_id: policy.company_expense_policy_id,
  currency_id: form.currency?.id,
  is_sst: hasSst(form.currency) && form.is_sst,
  receipt_number: form.receipt_number,
  merchant_name: form.merchant_name,
  description: form.description,
  attachments: form.attachments.map(({ content, name }) => ({ content, name })),
  user_travel_request_id: form.selectedTravelRequest?.id ?? null,
  ...(form.extra_fields.length > 0 ? { extra_fields: form.extra_fields } : {}),
})
