import { useState } from 'react'

import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import type { Id } from '../../../api/byValue'
import { asRecord } from '../../../api/replyShapes'
import { useCall } from '../../../api/useCall'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { byName } from '../byName'
import type { Project } from '../Timesheet'

/** The projects of the team that a session belongs to. */
export function useProjects() {
  const { busy, call } = useCall()
  const [projects, setProjects] = useState<Project[]>([])

  /** False when they could not be loaded, of which the user is told. */
  async function loadProjects(teamId: Id): Promise<boolean> {
    const reply = await call(timeTrackingActionExecute, 'get_Projects', { queryString: `?team_id=${teamId}` }).then(
      asRecord<{ projects?: Record<string, string> }>({}),
    )
    if (!reply.ok) {
      await notify(t('common.oops'), reply.message)
      return false
    }
    const found = Object.entries(reply.data.projects ?? {}).map(([id, name]) => ({ id, name }))
    setProjects(found.sort(byName))
    return true
  }

  return { busy, projects, loadProjects }
}
