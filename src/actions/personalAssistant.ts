/*
 * Reads the managers that belong to a personal assistant's account.
 */
import { createController } from '../api/createController'

export const personalAssistantExecute = createController('v1/personal-assistant/', {
  get_personalAssistantManagers: ['PERSONAL_ASSISTANT_GET_MANAGERS', 'GET managers'],
})
