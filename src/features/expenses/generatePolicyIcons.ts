import type { Glyph } from '../../ui/glyphs'
import type { ExpensePolicy } from './ExpensePolicy'

const icons = new Map<string, Glyph>([
  ['Mileage', 'ex-transportation'],
  ['Allowance', 'ex-travel-allowance'],
])

/** The picture of a policy. */
export const generatePolicyIcons = ({ expense_type }: ExpensePolicy): Glyph => icons.get(expense_type) ?? 'ex-generic'
