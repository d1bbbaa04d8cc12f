/*
 * Keeps the workflow templates beside the fields and rules that `requestRules` provides.
 */
import { requestFields, requestRules } from './requestRules'
import { data, page } from './rules'
import { slice } from './slice'

const initial = {
  ...requestFields,
  templates: null as unknown,
  template_details: null as unknown,
  workflowRequestListMsg: '',
}

/**
 * `page` writes to `requests` and `paginationDetails`, both of which `requestFields` has to bring.
 */
export const workflowReducer = slice(initial, {
  WORKFLOW_GET_WORKFLOW_TEMPLATE: data('templates'),
  WORKFLOW_GET_WORKFLOW_TEMPLATE_DETAILS: data('template_details'),
  ...requestRules('WORKFLOW', page<typeof initial>('requests', 'workflowRequestListMsg')),
})
