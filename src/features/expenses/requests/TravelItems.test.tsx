/*
 * Renders the place and receipt items from parsed claims and compares the written texts in order,
 * headings included.
 */
import { render, screen } from '@testing-library/react-native'

import { expenseClaim } from './ExpenseClaim'
import { PlaceItems, ReceiptItems } from './TravelItems'

/**
 * The code alone marks an approved trip here; no `travel_request_id` is needed.
 */
const onTrip = { travel_from: 'Klang', travel_request_code: 'TR-7' }

/**
 * The pattern needs at least one character, so empty texts are left out.
 */
const texts = () => screen.queryAllByText(/./).map((node) => node.props.children)

it.each([
  ['the only place', false, { travel_from: null }, ['Travel Location', 'Ipoh']],
  ['both places', false, { travel_from: 'Klang' }, ['Travel From', 'Klang', 'Travel To', 'Ipoh']],
  ['one place of an approved trip', false, onTrip, ['Travel Location', 'Ipoh']],
  ['both of them where its origin is wanted', true, onTrip, ['Travel From', 'Klang', 'Travel To', 'Ipoh']],
])('writes %s', (_, hasOrigin, claim, written) => {
  render(<PlaceItems claim={expenseClaim({ travel_to: 'Ipoh', ...claim })} hasOrigin={hasOrigin} />)
  expect(texts()).toEqual(written)
})

// An empty string is written as "None", while null must come out of `expenseClaim` as undefined
// and drop the row.
it('tells an empty merchant from one that was not asked for', () => {
  render(<ReceiptItems claim={expenseClaim({ merchant_name: '', receipt_number: null })} />)
  expect(texts()).toEqual(['Merchant', 'None'])
})
