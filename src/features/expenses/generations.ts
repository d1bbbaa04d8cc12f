import { oneOf, type ValueOf } from '../../api/readers'
import { open } from '../../platform/navigation'
import type { RequestListContext } from '../../requests/RequestListContext'
import { t } from '../../texts/translator'

/** The screens of claims as they are, as they were before, and as they were first of all. */
export const generation = oneOf('current', 'earlier', 'first')
export type Generation = ValueOf<typeof generation>

/** What the screens of a generation do in their own way. */
interface Rules {
  hasDrafts: boolean
  mostAttachments: number
  longestDescription?: number
  /** Whether an amount includes the sales and service tax. */
  asksForSst: boolean
  /** A claim above what its policy allows isn't sent. */
  keepsLimits: boolean
  /**
   * What is missing is told step by step: first the extra fields, for a journey each thing by itself, and for a stay where
   * it led before where it began.
   */
  checksInSteps: boolean
  /** Asked before a claim is sent. */
  question: (amount?: string) => string
  /** A journey or stay that is claimed again stays linked to its approved trip. */
  keepsTrip: boolean
  /** The dates of a stay are called "From" and "To", not "Start Date" and "End Date". */
  datesFromAndTo: boolean
  /** Of a trip with official dates only their nights are paid. */
  paysOfficialNights: boolean
  /** All rates of a journey can be read in its form. */
  listsRates: boolean
  /** The receipt of a journey is one for parking. */
  hasParkingReceipt: boolean
  /** The summary of a journey on an approved trip says where it began. */
  namesOriginOfTrip: boolean
  /** Says that a kind of expense is still to come. */
  announcesKinds: boolean
  /** Shows the claim that was sent. */
  openList: (expense_request_type: RequestListContext<'expense'>) => void
}

const current: Rules = {
  hasDrafts: true,
  mostAttachments: 5,
  asksForSst: true,
  keepsLimits: false,
  checksInSteps: false,
  question: () => t('expense.expense_form_labels.submit_expense_alert'),
  keepsTrip: false,
  datesFromAndTo: false,
  paysOfficialNights: false,
  listsRates: false,
  hasParkingReceipt: false,
  namesOriginOfTrip: false,
  announcesKinds: false,
  openList: (expense_request_type) => open('ExpenseRequestListContainer', { expense_request_type }),
}

const earlier: Rules = {
  ...current,
  longestDescription: 150,
  asksForSst: false,
  keepsLimits: true,
  checksInSteps: true,
  keepsTrip: true,
  datesFromAndTo: true,
  paysOfficialNights: true,
  listsRates: true,
  hasParkingReceipt: true,
  namesOriginOfTrip: true,
  announcesKinds: true,
}

const first: Rules = {
  ...earlier,
  hasDrafts: false,
  mostAttachments: 1,
  question: (amount = '') => t('expense.expense_form_labels.submit_expense_claim_amt', { amount }),
  openList: () => open('ExpenseRequestContainer'),
}

const rules: Record<Generation, Rules> = { current, earlier, first }

/** The rules by which a policy is claimed, or a screen was opened. */
export const rulesOf = (of: { generation?: Generation }): Rules => rules[of.generation ?? 'current']
