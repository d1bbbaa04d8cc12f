import { useEffect, useEffectEvent } from 'react'

import { recordsChanged, useRecordChanges } from '../api/recordChanges'
import type { Reply } from '../api/reply'
import { useLoad } from '../api/useLoad'
import { entries, refresh, type SceneKey, useScene } from '../platform/navigation'
import { t } from '../texts/translator'
import { notify } from '../ui/dialogs'
import { closeSummary } from './closeSummary'

/** The timelines. Each shows what the summary right below it has loaded. */
const timelines: SceneKey[] = [
  'MyLeaveApprovalRoutingContainer',
  'ExpenseApprovalRoutingContainer',
  'TravelApprovalRoutingContainer',
  'WorkflowApprovalRoutingContainer',
]

/**
 * Loads the request that a summary shows, and again whenever it may have changed. `whyStuck` says why nobody can decide on
 * it, if so: the user is told and sent back to the list.
 */
export function useRequestSummary<Summary>(
  load: () => Promise<Reply<Summary>>,
  whyStuck: (summary: Summary) => string | null,
) {
  const scene = useScene()
  const { data, isAwaited, failure, reload, sendAsSeen } = useLoad(load, renewTimeline)
  useRecordChanges(reload, timelines)

  function renewTimeline(loaded: Summary) {
    const above = entries()[entries().findIndex(({ key }) => key === scene.key) + 1]
    if (above && timelines.includes(above.scene)) refresh({ summary: loaded }, above)
  }

  // Told once, however often the request is looked up while the notice is open.
  const reason = data ? whyStuck(data) : null
  const giveUp = useEffectEvent(async (why: string) => {
    await notify(t('common.submit_fail'), why)
    closeSummary(scene)
    recordsChanged()
  })
  useEffect(() => {
    if (reason !== null) void giveUp(reason)
  }, [reason])

  return { summary: failure ? undefined : data, isAwaited, failure, reload, sendAsSeen }
}
