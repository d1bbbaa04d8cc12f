/*
 * Renders the breakdown from one balance with three sections and checks what can be read on
 * screen. One test covers units, limits and the unfolding of an item, the other which sections
 * remain when the balance is hidden.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { leaveBalance } from './LeaveBalance'
import { LeaveBalanceBreakdown } from './LeaveBalanceBreakdown'

/**
 * The fixture goes through leaveBalance because the component reads breakdown.length of each item,
 * and most items here give no breakdown.
 */
const { detailed_breakdown } = leaveBalance({
  detailed_breakdown: [
    { type: 'entitlement', title: 'Entitlement', breakdown: [[{ title: 'This year', value: 14 }]] },
    {
      type: 'deduction',
      title: 'Taken',
      breakdown: [[{ title: 'Approved', value: 1.5, breakdown: [{ title: '2 Mar', value: '1.50' }] }]],
      summary: { title: 'Total', value: 1 },
    },
    {
      type: 'limit',
      title: 'Limits',
      breakdown: [
        [
          { title: 'One request', value: '1' },
          { title: 'Notice', value: '3 weeks' },
        ],
      ],
    },
  ],
})

it('tells how a balance comes about, in days where the value is a number', () => {
  render(<LeaveBalanceBreakdown detailedBreakdown={detailed_breakdown} hideBalance={false} />)
  // A string has to match the whole text, so "1 Day" finds the summary and not "up to 1 Day".
  for (const text of ['14 Days', '1.5 Days', '1 Day', 'up to 1 Day', '3 weeks']) screen.getByText(text)
  expect(screen.queryByText('1.50')).toBeNull()
  fireEvent.press(screen.getByText('Approved'))
  screen.getByText('1.50')
})

it('tells only what was taken of a hidden balance', () => {
  render(<LeaveBalanceBreakdown detailedBreakdown={detailed_breakdown} hideBalance />)
  screen.getByText('Taken')
  expect(screen.queryByText(/Entitlement|Limits/)).toBeNull()
})
