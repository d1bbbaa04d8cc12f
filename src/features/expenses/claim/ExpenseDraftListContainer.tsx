/*
 * Shows the claims saved on this device and opens the chosen one in its form. Opening takes two
 * steps: the draft reads its attachments and yields a function, which then needs an opening,
 * either the known one or one loaded for the draft's policy. The list is busy during both steps.
 * Manager details change only the log events, the scene name and what is passed on.
 */
import { isSame } from '../../../api/byValue'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { bugsnagNotify } from '../../../platform/crashReports'
import { useIsConnected } from '../../../platform/network'
import { DraftList } from '../../../requests/DraftList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { confirm, notify } from '../../../ui/dialogs'
import type { Generation } from '../generations'
import { type SavedClaim, savedClaims } from './claimKinds'
import type { ClaimOpening } from './ClaimForm'
import { useClaimOpening } from './useClaimOpening'

interface Props {
  expense_request_type: RequestListContext<'expense'>
  /** The forms to which it leads. */
  generation?: Generation
  /** From the form that was just kept. It serves while there is no connection. */
  known?: ClaimOpening
}

/** The claims that the user began, on this device. */
export default function ExpenseDraftListContainer({ expense_request_type, generation, known }: Props) {
  // Only an explicit false counts as offline, so a connection state that isn't known yet still
  // leads to loading.
  const isOffline = useIsConnected() === false
  const manager = expense_request_type.manager_details
  const { busy: isLoading, loadOpening } = useClaimOpening(expense_request_type, generation)
  const { busy: isReading, track } = useCall()

  async function openDraft(draft: SavedClaim) {
    firebaseLogEvent(manager ? 'click_draft_item_on_behalf_expenses' : 'click_draft_expenses_item')
    // A failed read is reported and leaves no function to call, which the next line turns into a
    // message to retry.
    const openForm = await track(draft.read()).catch(bugsnagNotify)
    if (!openForm) return notify(t('common.error'), t('common.please_retry'))
    const policyId = draft.company_expense_policy_id
    const isKnown = isSame(known?.expense_policy_detail.company_expense_policy_id, policyId)
    // Offline, the known opening serves only a draft of the same policy: one known for policy 7
    // can't open a draft of policy 9, which still goes through loadOpening. Online the opening is
    // loaded anew, so that the draft's travel request is compared with the current list.
    const opening = isOffline && isKnown ? known : await loadOpening(policyId)
    if (opening) openForm(opening)
  }

  async function askDelete() {
    const isSure = await confirm(t('expense.expense_request.delete_draft'), {
      note: t('expense.expense_request.delete_draft_alert'),
      confirmText: t('common.ok'),
    })
    // Logged only after the user has agreed; a cancelled dialog leaves no event.
    if (isSure) firebaseLogEvent(manager ? 'click_delete_draft_on_behalf_expenses' : 'click_delete_draft_expenses_item')
    return isSure
  }

  return (
    <DraftList
      manager={manager}
      load={savedClaims}
      rowOf={({ policy_display_name, amount, form }) => ({
        title: policy_display_name,
        chip: amount && [form.currency?.symbol, amount].filter(Boolean).join(' '),
      })}
      onOpen={(draft) => void openDraft(draft)}
      askDelete={askDelete}
      remove={(draft) => draft.remove()}
      firebase={{
        sceneName: manager ? 'on_behalf_of_draft_expenses_screen' : 'draft_expenses_screen',
        className: 'ExpensesScreen',
        logEvent: manager ? 'view_draft_on_behalf_expenses_screen' : 'view_draft_expenses_screen',
      }}
      busy={isLoading || isReading}
    />
  )
}
