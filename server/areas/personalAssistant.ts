/*
 * Lists the managers for whom the caller may act, in the shape a chooser needs.
 */
import { managersActedFor, managerToChoose } from '../onBehalf'
import { ok, type Routes } from '../routes'

export const personalAssistant: Routes = {
  'GET v1/personal-assistant/managers': ({ company, person }) =>
    ok({ personal_assistant_managers: managersActedFor(company, person).map(managerToChoose) }),
}
