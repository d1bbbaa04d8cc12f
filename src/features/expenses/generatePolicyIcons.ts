import type { Glyph } from '../../ui/glyphs'
import { claimCategories } from './claimCategories'
import type { ExpensePolicy } from './ExpensePolicy'

/** The picture of a policy. */
export const generatePolicyIcons = ({ expense_category_id }: ExpensePolicy): Glyph =>
  claimCategories.get(expense_category_id)?.icon ?? 'ex-generic'
