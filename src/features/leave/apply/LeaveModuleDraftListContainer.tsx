/*
 * Lists the drafts in leaveDrafts and lets the user reopen or delete them. Opening one goes step
 * by step: its attachments are read, then its policy is found by the key that the draft holds, and
 * the calendar opens when both are there. DraftList gets the loading, the question and the removal
 * as separate functions.
 */
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { bugsnagNotify } from '../../../platform/crashReports'
import { open } from '../../../platform/navigation'
import { useIsConnected } from '../../../platform/network'
import { DraftList } from '../../../requests/DraftList'
import type { Draft } from '../../../requests/draftStore'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'
import { notify, warn } from '../../../ui/dialogs'
import { useBalances } from '../balances/useBalances'
import { findPolicy, policyKey } from '../LeavePolicy'
import type { LeaveApplication } from './LeaveApplication'
import { type LeaveDraft, leaveDrafts } from './leaveDrafts'
import { rangeOf } from './nextRange'

/** What the server says about the leave that a draft asks for. */
type Known = Pick<LeaveApplication, 'selected_leave_type' | 'years'>

interface Props {
  leave_request_type: RequestListContext<'leaves'>
  /** From the form that was just kept. It serves while there is no connection. */
  known?: Known
}

/** The leave that the user began to ask for, on this device. */
export default function LeaveModuleDraftListContainer({ leave_request_type, known }: Props) {
  // Just an explicit false counts as offline. Any other answer goes the way of loading the
  // policies.
  const isOffline = useIsConnected() === false
  // Set when the leave is asked for on behalf of somebody else. It then decides whose policies are
  // loaded and which event and screen names are logged.
  const manager = leave_request_type.manager_details
  const { busy: isLoadingPolicies, loadPolicies } = useBalances(manager)
  const { busy: isReading, track } = useCall()

  /** Nothing where the policy is gone or can't be loaded, of which the user is told. */
  async function findPolicyOf(key: string): Promise<Known | undefined> {
    // The policy from the form serves only a draft with the same key; one for another kind of
    // leave still tries to load, even offline. This way also brings along the years that known may
    // hold, which a freshly loaded policy comes without.
    if (isOffline && known && policyKey(known.selected_leave_type) === key) return known
    const policies = await loadPolicies()
    // A load that gave nothing must not reach the message below, which would say that the policy
    // is gone. An empty list does get there.
    if (!policies) return
    const policy = findPolicy(policies, key)
    if (policy) return { selected_leave_type: policy }
    await notify(t('common.error'), t('leaves.leaves_draft_list.policy_archive_alert'))
  }

  async function openDraft({ id, policyKey: key, days, description }: Draft<LeaveDraft>) {
    firebaseLogEvent(manager ? 'click_draft_item_on_behalf_leaves' : 'click_draft_leaves_item')
    // An empty list is truthy and passes the check below. Without a list the draft stays closed,
    // as it would otherwise open with its attachments missing.
    const attachments = await track(leaveDrafts.attachmentsOf(id)).catch(bugsnagNotify)
    if (!attachments) return notify(t('common.error'), t('common.please_retry'))
    const found = await findPolicyOf(key)
    if (!found) return
    // The id in begun ties the calendar to this draft instead of a new one. As entered has no
    // isChanged, the draft counts as unchanged until another range is tapped.
    open('LeaveDaySelectionContainer', {
      ...found,
      leave_request_type,
      begun: { id, request: 'new' },
      entered: { days, description, attachments },
    })
  }

  // Asks and hands back the answer, but deletes nothing: that is left to remove below.
  function askDelete() {
    firebaseLogEvent(manager ? 'click_delete_draft_on_behalf_leaves' : 'click_delete_draft_leaves_item')
    return warn(t('leaves.leaves_draft_list.delete_draft'))
  }

  // The chip follows the order in which rangeOf lays out its dates. A date that is written as
  // nothing is dropped, so that no dash is left hanging.
  return (
    <DraftList
      manager={manager}
      load={leaveDrafts.list}
      rowOf={({ policy_display_name, days }) => ({
        title: policy_display_name,
        chip: Object.values(rangeOf(days))
          .map((date) => writeInWords(date, 'D MMM YYYY'))
          .filter(Boolean)
          .join(' - '),
      })}
      onOpen={(draft) => void openDraft(draft)}
      askDelete={askDelete}
      remove={({ id }) => leaveDrafts.remove(id)}
      deletedText={t('leaves.leaves_draft_list.delete_draft_alert')}
      canSearch
      firebase={{
        sceneName: manager ? 'on_behalf_of_draft_leaves_screen' : 'draft_leaves_screen',
        className: manager ? 'on_behalf_of_draft_leaves_screen' : 'draft_leaves_screen',
        logEvent: manager ? 'view_draft_on_behalf_leaves' : 'view_draft_leaves_screen',
      }}
      busy={isLoadingPolicies || isReading}
    />
  )
}
