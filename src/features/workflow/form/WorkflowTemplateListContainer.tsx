/*
 * Loads the templates and narrows them by the header's search, without asking the server again.
 * Picking one opens the form with its identifier, by which the fields are fetched there, and its
 * name, which becomes the form's header at once.
 */
import { workflowActionExecute } from '../../../actions/workflow'
import { id, list, record, text } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { ListRow } from '../../../ui/ListRow'
import { LoadedList } from '../../../ui/LoadedList'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useHeaderSearch } from '../../../ui/useHeaderSearch'

const firebase = {
  sceneName: 'select_workflow_type_screen',
  className: 'SelectExpenseTypeScreen',
  logEvent: 'view_select_workflow_type_screen',
}

/** A form that the company has made up. */
const workflowTemplate = record({ workflow_template_id: id, display_name: text })

/** Where a workflow request begins: with the kind of request. */
export default function WorkflowTemplateListContainer() {
  const { call } = useCall()
  // Used twice: the layout shows it in the header, and its finds decides below which names stay in
  // the list.
  const search = useHeaderSearch({
    placeholder: t('workflow.workflow_form_labels.workflow_type_search'),
    onOpen: () => firebaseLogEvent('click_search_select_workflow_type'),
    onCancel: () => firebaseLogEvent('click_cancel_search_select_workflow_type'),
  })
  // Each entry is read down to an identifier and a name, which is all that the rows and the form
  // need.
  const templates = useLoad(() =>
    call(workflowActionExecute, 'get_workflow_template', { queryString: '' }).then(as(list(workflowTemplate))),
  )

  // Before the data is there, items is undefined and not an empty list, so "not loaded yet" stays
  // apart from "nothing matches".
  return (
    <ScreenLayout
      headerText={t('workflow.workflow_form_labels.workflow_type_label')}
      search={search}
      firebase={firebase}
    >
      <LoadedList
        load={templates}
        items={templates.data?.filter(({ display_name }) => search.finds(display_name))}
        keyOf={({ workflow_template_id }) => String(workflow_template_id)}
        renderItem={({ workflow_template_id, display_name }) => (
          <ListRow
            title={display_name}
            iconName="arrow-right"
            onPress={() => open('WorkflowForm', { workflow_template_id, workflow_template_name: display_name })}
          />
        )}
      />
    </ScreenLayout>
  )
}
