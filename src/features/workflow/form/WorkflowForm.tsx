/*
 * Loads the fields of one template, fills the values from them and lets the user change and submit
 * them. The entry of fieldTypes for a field's type draws its input, and changes come back keyed by
 * field_id. The same values go to missingFields for the check and to requestBody for the call, so
 * what is checked is what is sent.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { workflowActionExecute } from '../../../actions/workflow'
import type { Id } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { open } from '../../../platform/navigation'
import type { BegunRequest } from '../../../requests/BegunRequest'
import { requestContext } from '../../../requests/RequestListContext'
import { useSubmission } from '../../../requests/useSubmission'
import { t } from '../../../texts/translator'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { LoadFailure } from '../../../ui/LoadFailure'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { fieldTypes } from '../fieldTypes'
import { type WorkflowDetailField, type WorkflowTemplateField, workflowTemplateField } from '../WorkflowField'
import { type FormValues, initialValues, missingFields, requestBody } from './formValues'

const firebase = {
  sceneName: 'apply_workflow_details_screen',
  className: 'ApplyworkflowDetailScreen',
  logEvent: 'view_apply_workflow_details_screen',
}

interface Props {
  workflow_template_id: Id
  workflow_template_name?: string
  /** What the request that is sent again held. */
  user_data?: WorkflowDetailField[]
  begun?: BegunRequest
}

/** A form that the company has made up, drawn from its fields. */
export default function WorkflowForm({ workflow_template_id, workflow_template_name, user_data = [], begun }: Props) {
  const { busy, call, track } = useCall()
  const submit = useSubmission(track, begun)
  // Empty until the fields have loaded; the load's callback then sets all values at once, from
  // user_data or the defaults.
  const [values, setValues] = useState<FormValues>({})
  // Filling in the opening values doesn't count. Once set it stays set, even if the user puts the
  // old value back.
  const [isChanged, setIsChanged] = useState(false)
  // False as long as nothing has changed, and afterwards the question about discarding.
  const goBack = useGuardedBack(isChanged && t('workflow.workflow_form_labels.request_discard_alert'))
  const {
    data: fields,
    failure,
    reload,
  } = useLoad(
    () =>
      call(workflowActionExecute, 'get_workflow_template_details', { id: workflow_template_id, queryString: '' }).then(
        as(list(workflowTemplateField)),
      ),
    (loaded) => setValues(initialValues(loaded, user_data, new Date())),
  )

  // Builds on the values before it, so two changes in quick succession both survive. A period
  // arrives here as one whole range under one identifier.
  function change(field_id: Id, value: unknown) {
    setValues((before) => ({ ...before, [field_id]: value }))
    setIsChanged(true)
  }

  // Takes the fields as an argument because fields is undefined until the load is done; the button
  // that calls this is drawn only from then on.
  const send = (filledIn: WorkflowTemplateField[]) =>
    submit({
      question: t('workflow.workflow_form_labels.submit_workflow_alert'),
      events: {
        ask: 'click_submit_apply_workflow',
        refuse: 'click_no_submit_apply_workflow',
        send: 'click_yes_submit_apply_workflow',
      },
      // One message at most, with all names joined: a blank Reason and a period without its end
      // give "Reason,Period End". An empty list means that no fault was found.
      findFaults() {
        const missing = missingFields(filledIn, values)
        return missing.length > 0
          ? [t('workflow.workflow_form_errors.field_required', { fieldName: missing.join(',') })]
          : []
      },
      // All fields of the template go along, with null for what has no value. That includes those
      // without an input, whose earlier value is sent back unchanged.
      send: () =>
        call(workflowActionExecute, 'post_create_request', requestBody(workflow_template_id, filledIn, values)),
      refusalTitle: t('common.error'),
      done: t('workflow.workflow_claim.workflow_submit'),
      home: 'WorkflowModuleHomeContainer',
      openList: () =>
        open('WorkflowRequestListContainer', { workflow_request_type: requestContext('workflow', 'my_requests') }),
    })

  return (
    <ScreenLayout headerText={workflow_template_name} onBack={goBack} busy={busy} firebase={firebase}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        {fields?.map((field) => (
          <Field
            key={field.field_id}
            field={field}
            value={values[field.field_id]}
            onChange={(value) => change(field.field_id, value)}
          />
        ))}
      </ScrollView>
      {fields ? (
        <BottomButtonBar
          buttons={[{ text: t('workflow.workflow_form_labels.submit_request'), onPress: () => void send(fields) }]}
        />
      ) : null}
    </ScreenLayout>
  )
}

interface FieldProps {
  field: WorkflowTemplateField
  value: unknown
  onChange: (value: unknown) => void
}

/**
 * A type without an entry in fieldTypes draws nothing. The asterisk is put on the title only, so
 * the label stays bare for the dropdown's sheet and for the names of missing fields.
 */
function Field({ field, value, onChange }: FieldProps) {
  const title = field.is_mandatory ? `${field.label}*` : field.label
  return fieldTypes[field.field_type]?.input({ field, title, value, onChange }) ?? null
}

const styles = StyleSheet.create({ form: { padding: 20, paddingTop: 12 } })
