/*
 * Reads, creates and deletes a user's delegation; none of the paths names one, so details travel
 * in the body.
 */
import { createController } from '../api/createController'

export const oooActionExecute = createController('v1/outofoffice/', {
  getDelegation: ['OOO_GET_DELEGATION', 'GET get-user-delegation'],
  createDelegation: ['OOO_CREATE_DELEGATION', 'POST create-delegation'],
  deleteDelegation: ['OOO_DELETE_DELEGATION', 'POST delete-delegation'],
})
