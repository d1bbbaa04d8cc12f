/*
 * Checks how much replacement credit the card says is used up when the leave is shorter than the
 * credit.
 */
import { render, screen } from '@testing-library/react-native'

import { leaveDay } from '../LeaveDay'
import { leavePolicy } from '../LeavePolicy'
import { leaveTerms } from '../leaveTerms'
import { BalanceCard } from './BalanceCard'

it('uses up no more credit than there are days', () => {
  // Credit of 3 against half a day: the smaller is 0.5, written as "0.50 days".
  const policy = leavePolicy({ balance: 10, replacement_credit_balance: 3 })
  const terms = leaveTerms(policy, [leaveDay({ date: '2023-03-01', time_type: 1 })], '2023-03-01')
  render(<BalanceCard policy={policy} terms={terms} />)
  // Asked for, and taken from the credit.
  expect(screen.getAllByText('0.50 days')).toHaveLength(2)
})
