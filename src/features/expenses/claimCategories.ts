import type { Glyph } from '../../ui/glyphs'

/** The kinds of expenses, as the server numbers them. */
export const ClaimCategory = { generic: 1, mileage: 2, allowance: 3 } as const

interface Category {
  icon: Glyph
  /** The scene that shows a claim. */
  summary: 'ExpenseGenericSummary' | 'ExpenseMileageSummary' | 'ExpenseAllowanceSummary'
}

/** Nothing for a kind that this version of the application doesn't know. */
export const claimCategories = new Map<number | undefined, Category>([
  [ClaimCategory.generic, { icon: 'ex-generic', summary: 'ExpenseGenericSummary' }],
  [ClaimCategory.mileage, { icon: 'ex-transportation', summary: 'ExpenseMileageSummary' }],
  [ClaimCategory.allowance, { icon: 'ex-travel-allowance', summary: 'ExpenseAllowanceSummary' }],
])
