/*
 * Supplies the workflow home with its tiles and its submit button. The tiles come from
 * useRequestTiles, which is told here what opening a list means: log the click, then open the
 * request list for that kind. Submitting leads to the choice of a template first, not straight to
 * a form.
 */
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { ModuleHome } from '../../requests/ModuleHome'
import { requestContext } from '../../requests/RequestListContext'
import { useRequestTiles } from '../../requests/useRequestTiles'
import { t } from '../../texts/translator'

const firebase = { sceneName: 'workflow_screen', className: 'workflowScreen', logEvent: 'view_workflow_screen' }

/** Where everything about the company's own forms begins. */
export default function WorkflowModuleHomeContainer() {
  const { myRequests, teamRequests, withdrawn } = useRequestTiles(undefined, {
    openList: (kind) => {
      // The event has the kind in the singular: 'my_requests' is logged as
      // click_my_request_workflow.
      firebaseLogEvent(`click_${kind.replace('requests', 'request')}_workflow`)
      open('WorkflowRequestListContainer', { workflow_request_type: requestContext('workflow', kind) })
    },
  })

  function submit() {
    firebaseLogEvent('click_submit_workflow')
    open('WorkflowTemplateListContainer')
  }

  return (
    <ModuleHome
      title={t('workflow.workflow_request.workflow')}
      heading={t('workflow.workflow_request.manage_workflow')}
      tiles={[myRequests, teamRequests, withdrawn]}
      submit={{ text: t('workflow.workflow_request.submit_workflow'), onPress: submit }}
      firebase={firebase}
    />
  )
}
