import { useState } from 'react'

import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import type { Id } from '../../../api/byValue'
import { record } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { type Project, projectsByName } from '../Project'

/** By their identifiers. */
const projectNames = record({ projects: record({}) })

/** The projects of the team that a session belongs to. */
export function useProjects() {
  const { busy, call } = useCall()
  const [projects, setProjects] = useState<Project[]>([])

  /** False when they could not be loaded, of which the user is told. */
  async function loadProjects(teamId: Id): Promise<boolean> {
    const reply = await call(timeTrackingActionExecute, 'get_Projects', { queryString: `?team_id=${teamId}` }).then(
      as(projectNames),
    )
    if (!reply.ok) {
      await notify(t('common.oops'), reply.message)
      return false
    }
    setProjects(projectsByName(Object.entries(reply.data.projects).map(([id, name]) => ({ id, name }))))
    return true
  }

  return { busy, projects, loadProjects }
}
