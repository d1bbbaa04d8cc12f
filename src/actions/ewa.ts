/*
 * Reads the consent overview and posts the consent itself under `v1/ewa/`.
 */
import { createController } from '../api/createController'

export const ewaConsentActionExecute = createController('v1/ewa/', {
  get_EwaConsentDetails: ['EWA_GET_CONSENT_DETAILS', 'GET overview'],
  post_EwaConsent: ['EWA_POST_CONSENT', 'POST give-consent'],
})
