import { id, list, record, text, type ValueOf } from '../../../api/readers'
import { leavePolicy } from '../LeavePolicy'

/** An employee who reports to the user, or to the manager for whom the user acts. */
export const directReport = record({
  user: record({ id, name: text, profile_picture: text }),
  employee_number: text,
  functional_title: text,
})
export type DirectReport = ValueOf<typeof directReport>

/** Such an employee with all their balances. */
export const reportBalances = record({ id, name: text, balances: list(leavePolicy) })
export type ReportBalances = ValueOf<typeof reportBalances>
