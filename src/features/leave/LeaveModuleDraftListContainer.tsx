/*
 * Lists the leave drafts on this device, for the user or for a manager acted for, and reopens a
 * chosen one. A draft holds only the key of its policy, so opening it first fetches the current
 * balances and looks the policy up there, then reads the attachments, and only then passes
 * everything to the day selection. Deleting is left to the shared list, which gets the question
 * and the removal as callbacks.
 */
import dayjs from 'dayjs'

import { leaveActionExecute } from '../../actions/leave'
import { type Reply, useCall } from '../../api/useCall'
import type { SceneProps } from '../../app/sceneProps'
import { firebaseLogEvent } from '../../platform/analytics'
import { bugsnagNotify } from '../../platform/crashReports'
import { current, open } from '../../platform/navigation'
import { DraftList } from '../../requests/DraftList'
import type { Draft } from '../../requests/draftStore'
import { t } from '../../texts/translator'
import { notify, warn } from '../../ui/dialogs'
import type { EnteredDay } from './LeaveApplication'
import { type LeaveDraft, leaveDrafts } from './leaveDrafts'
import { balancesQuery, type LeavePolicy, policyKey } from './LeavePolicy'

/** From the first day to the last. Nothing when what was chosen has since become a holiday. */
const writeDays = (days: EnteredDay[]) =>
  [days[0], days.at(-1)].flatMap((day) => (day ? dayjs(day.date).format('D MMM YYYY') : [])).join(' - ')

/** The leave that the user began to ask for, on this device. */
export default function LeaveModuleDraftListContainer(props: SceneProps['LeaveModuleDraftListContainer']) {
  const { leave_request_type } = props
  const manager = leave_request_type.manager_details
  const { busy, call, track } = useCall()

  // Each step can end the opening with a message, and the day selection opens only once policy and
  // attachments are both at hand.
  async function openDraft({ id, policyKey: key, days, description }: Draft<LeaveDraft>) {
    firebaseLogEvent(manager ? 'click_draft_item_on_behalf_leaves' : 'click_draft_leaves_item')
    const queryString = balancesQuery(manager)
    // Remembered before the request, because the user may have gone elsewhere by the time the
    // reply comes; then neither a message nor a new screen should turn up.
    const screen = current()
    const reply: Reply<LeavePolicy[]> = await call(leaveActionExecute, 'get_userLeaveBalances', { queryString })
    if (current() !== screen) return
    if (!reply.ok) return notify(t('common.oops'), reply.message)
    // Kinds of special leave sit inside their group, so each policy is followed by its own before
    // the key is compared.
    const policy = reply.data
      .flatMap((one) => [one, ...(one.leave_policies ?? [])])
      .find((one) => policyKey(one) === key)
    if (!policy) return notify(t('common.error'), t('leaves.leaves_draft_list.policy_archive_alert'))
    const attachments = await track(leaveDrafts.attachmentsOf(id)).catch(bugsnagNotify)
    // An empty list is truthy, so a draft without attachments still opens.
    if (!attachments) return notify(t('common.error'), t('common.please_retry'))
    open('LeaveDaySelectionContainer', {
      selected_leave_type: policy,
      leave_request_type,
      draftId: id,
      entered: { days, description, attachments },
    })
  }

  // Resolves to the user's answer; the removal itself is a separate callback.
  function askDelete() {
    firebaseLogEvent(manager ? 'click_delete_draft_on_behalf_leaves' : 'click_delete_draft_leaves_item')
    return warn(t('leaves.leaves_draft_list.delete_draft'))
  }

  return (
    <DraftList
      manager={manager}
      load={leaveDrafts.list}
      rowOf={({ policy_display_name, days }) => ({
        title: policy_display_name,
        chip: writeDays(days),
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
      busy={busy}
    />
  )
}
