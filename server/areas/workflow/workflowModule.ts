/*
 * Tells the shared request code where workflow requests are kept and how to describe one.
 */
import type { RequestModule } from '../../requests/requestModule'
import type { WorkflowRequest } from './requests'

export const workflowModule: RequestModule<WorkflowRequest> = {
  key: 'workflow',
  link: 'workflow',
  noun: 'Workflow request',
  requestsOf: ({ workflow }) => workflow.requests,
  describe({ id, template, submittedAt }) {
    // Request 42 sent in 2026 becomes "WF2026-00042".
    const code = `WF${submittedAt.slice(0, 4)}-${String(id).padStart(5, '0')}`
    return { title: template.name, subject: `${template.name} (${code})`, code, dates: [submittedAt.slice(0, 10)] }
  },
}
