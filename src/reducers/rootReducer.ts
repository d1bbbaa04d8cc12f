/*
 * Joins the slices into one state tree and decides, before they run, which state they are given.
 * An action passes through `rootReducer`, which may drop what the last user left behind, and then
 * through the combined reducer, which offers it to each slice. `RootState` is derived from that
 * combination, so selectors and the store follow the list of slices without a second declaration.
 */
import { combineReducers } from 'redux'

import type { StoreAction } from '../api/createController'
import { addressBookReducer } from './addressBookReducer'
import { authReducer } from './authReducer'
import { beneficiariesReducer } from './beneficiariesReducer'
import { calendarReducer } from './calendarReducer'
import { companyReducer } from './companyReducer'
import { documentManagerReducer } from './documentManagerReducer'
import { ewaReducer } from './ewaReducer'
import { expensesReducer } from './expensesReducer'
import { financialsReducer } from './financialsReducer'
import { languageSettingsReducer } from './languageSettingsReducer'
import { leaveReducer } from './leaveReducer'
import { locationsReducer } from './locationsReducer'
import { loginReducer } from './loginReducer'
import { myBeneficiariesReducer } from './myBeneficiariesReducer'
import { myCompensationsReducer } from './myCompensationsReducer'
import { myContactsReducer } from './myContactsReducer'
import { myDetailsReducer } from './myDetailsReducer'
import { notificationReducer } from './notificationReducer'
import { oooReducer } from './oooReducer'
import { orientationReducer } from './orientationReducer'
import { personalAssistantReducer } from './personalAssistantReducer'
import { profileSettingsReducer } from './profileSettingsReducer'
import { saleskitReducer } from './saleskitReducer'
import { servicesReducer } from './servicesReducer'
import { spacesReducer } from './spacesReducer'
import { timetrackingReducer } from './timetrackingReducer'
import { travelReducer } from './travelReducer'
import { typesReducer } from './typesReducer'
import { userReducer } from './userReducer'
import { versionReducer } from './versionReducer'
import { workflowReducer } from './workflowReducer'

/**
 * The shorthand makes the name of each import the key in the state. Renaming one moves its slice
 * for those who read it: `usePerson` looks under `authReducer`, and the logout below under
 * `versionReducer`.
 */
const slices = combineReducers({
  versionReducer,
  authReducer,
  expensesReducer,
  workflowReducer,
  financialsReducer,
  locationsReducer,
  loginReducer,
  typesReducer,
  userReducer,
  leaveReducer,
  notificationReducer,
  beneficiariesReducer,
  orientationReducer,
  documentManagerReducer,
  travelReducer,
  companyReducer,
  personalAssistantReducer,
  myDetailsReducer,
  myContactsReducer,
  myCompensationsReducer,
  myBeneficiariesReducer,
  saleskitReducer,
  servicesReducer,
  timetrackingReducer,
  addressBookReducer,
  profileSettingsReducer,
  oooReducer,
  languageSettingsReducer,
  spacesReducer,
  calendarReducer,
  ewaReducer,
})

export type RootState = ReturnType<typeof slices>

/**
 * Every area of the server has its slice, also where no screen reads it.
 *
 * A logout empties the store before its call leaves the device. Only the server's version stays: it is asked for once, and
 * an outdated application is outdated for the next user, too.
 */
export function rootReducer(state: RootState | undefined, action: StoreAction): RootState {
  // On the very first action `state` is undefined, so nothing is kept and each slice starts from
  // its own initial record.
  const hasLeft = state && action.type === 'REQUEST_USER_LOGOUT'
  // `combineReducers` passes undefined to a slice whose key is absent, and the default parameter
  // in `slice` then puts `initial` in its place. An object with the one key `versionReducer`
  // therefore resets the others. The logout action itself still reaches the slices, which apply it
  // to the state that was just emptied.
  return slices(hasLeft ? { versionReducer: state.versionReducer } : state, action)
}
