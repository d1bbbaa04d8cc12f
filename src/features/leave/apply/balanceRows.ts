import { t } from '../../../texts/translator'
import { dayWord, isBalanceHidden, type LeavePolicy } from '../LeavePolicy'
import type { LeaveTerms } from '../leaveTerms'

interface BalanceRow {
  title: string
  value: string
  /** Belongs to the row above: what one policy gives. */
  isShare?: boolean
  /** Stands below a line, as the outcome. */
  isOutcome?: boolean
}

const withUnit = (text: string | number, days: number) => `${text} ${dayWord(days).toLowerCase()}`
/** "2", but "2.50". */
const plain = (days: number) => withUnit(Number.isInteger(days) ? days : days.toFixed(2), days)
const fixed = (days: number) => withUnit(days.toFixed(2), days)

/** What each policy gives: the chosen one first, then those that help out, until nothing is open. */
function sharesOf(policy: LeavePolicy, count: number): BalanceRow[] {
  const rows: BalanceRow[] = []
  let open = count
  for (const { display_name, balance = 0 } of [policy, ...policy.subLeaves]) {
    if (open <= 0) break
    // Balances have at most two decimals; differences between them may get more.
    const share = Number(Math.max(0, Math.min(open, balance)).toFixed(2))
    if (share > 0) rows.push({ title: display_name, value: `${share} ${dayWord(share)}`, isShare: true })
    open -= share
  }
  return rows
}

function creditRows(policy: LeavePolicy, { count, isOtherYear }: LeaveTerms): BalanceRow[] {
  const { has_limit, limit = 0, balance: credit = 0 } = policy
  const requested = { title: t('leaves.apply_leave.credit_requested'), value: plain(count) }
  if (has_limit && isOtherYear) return [requested]
  const limits = [
    { title: t('leaves.apply_leave.credit_limit'), value: fixed(limit) },
    { title: t('leaves.apply_leave.current_credit'), value: fixed(credit) },
  ]
  return [
    ...(has_limit ? limits : []),
    requested,
    {
      title: t('leaves.apply_leave.credit_balance'),
      value: fixed(has_limit ? credit - count : count),
      isOutcome: true,
    },
  ]
}

/** What the application does to the balance. Of another year's balance nothing is known. */
export function balanceRows(policy: LeavePolicy, terms: LeaveTerms): BalanceRow[] {
  if (policy.is_replacement_policy) return creditRows(policy, terms)

  const { count, isOtherYear, needsHelp } = terms
  const { balance = 0, subLeaves } = policy
  const current = { title: t('leaves.apply_leave.balance'), value: plain(balance) }
  const requested = { title: t('leaves.apply_leave.days_requested'), value: plain(count) }
  if (isOtherYear) return [requested]
  const outcome = {
    title: t('leaves.apply_leave.balance_upon_approve'),
    value: fixed(needsHelp ? 0 : balance - count),
    isOutcome: true,
  }
  if (subLeaves.length > 0) return [current, ...(needsHelp ? [requested, ...sharesOf(policy, count)] : []), outcome]
  return isBalanceHidden(policy) ? [requested] : [current, requested, outcome]
}
