/*
 * Pairs each action under `v1/cases/` with its operation and its method and path.
 */
import { createController } from '../api/createController'

/**
 * Deleting is a POST with the id in the path, not a DELETE. A copied row needs an operation of its
 * own, or `actions.test.ts` fails.
 */
export const casesActionExecute = createController('v1/cases/', {
  get_sso: ['CASES_GET_SSO', 'GET sso'],
  get_case_list: ['CASES_GET_CASE_LIST', 'GET list'],
  get_case_show_case: ['CASES_GET_SHOW_CASE', 'GET show/{{id}}'],
  post_case_create_case_thread: ['CASES_POST_CASE_CREATE_CASE_THREAD', 'POST create-thread'],
  post_case_delete_case: ['CASES_POST_DELETE_CASE', 'POST delete/{{id}}'],
  get_categories: ['CASES_GET_CATEGORIES', 'GET get-categories'],
  get_case_types: ['CASES_GET_CASE_TYPES', 'GET get-case-types'],
  post_case_create_case: ['CASES_POST_CASE_CREATE_CASE', 'POST create'],
})
