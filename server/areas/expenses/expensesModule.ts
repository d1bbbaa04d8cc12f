import { statusFor } from '../../requests/approvals'
import type { RequestModule } from '../../requests/requestModule'
import { type Claim, membersOf } from './claims'
import { money } from './money'
import { categoryOf } from './policyRecord'

/** The sum of a claim. A group has one currency. */
export const totalOf = ({ expenses }: Claim): number => expenses.reduce((sum, { total }) => sum + total, 0)

export const titleOf = ({ groupName, expenses }: Claim): string => groupName ?? expenses[0].policy.name

export const expensesModule: RequestModule<Claim> = {
  key: 'expenses',
  link: 'expense',
  noun: 'Claim',
  searchKey: 'search',
  requestsOf: ({ expenses }) => expenses.claims,
  describe: (claim) => {
    const [first] = claim.expenses
    const title = titleOf(claim)
    return {
      title,
      subject: `${money(totalOf(claim), first.currency)} for ${title}`,
      code: `EX${claim.submittedAt.slice(0, 4)}-${String(claim.id).padStart(5, '0')}`,
      dates: [claim.submittedAt.slice(0, 10)],
      info: { is_group_expense: !!claim.groupName, expense_type_id: categoryOf(first.policy) },
    }
  },
  openedBy: ({ id }) => id,
  // Who approved a claim finds it under "Approved", also while somebody else still has to.
  turnState: statusFor,
}

/** Reads also what belongs to a group. */
export const everyExpense: RequestModule<Claim> = {
  ...expensesModule,
  requestsOf: ({ expenses }) => expenses.claims.flatMap((claim) => [claim, ...membersOf(claim)]),
}
