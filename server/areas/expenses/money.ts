/*
 * Handles amounts as whole cents and turns them from and into text, so that sums and comparisons
 * work on integers.
 */
import { text } from '../../routes'

export interface Currency {
  id: number
  name: string
  code: string
  symbol: string
}

/**
 * Currencies are compared with ===, so a policy or rate has to hold these very objects; a copy
 * with the same id would not match.
 */
export const MYR: Currency = { id: 1, name: 'Malaysian Ringgit', code: 'MYR', symbol: 'RM' }
export const SGD: Currency = { id: 2, name: 'Singapore Dollar', code: 'SGD', symbol: 'S$' }
export const USD: Currency = { id: 3, name: 'US Dollar', code: 'USD', symbol: 'US$' }
export const IDR: Currency = { id: 4, name: 'Indonesian Rupiah', code: 'IDR', symbol: 'Rp' }
export const THB: Currency = { id: 5, name: 'Thai Baht', code: 'THB', symbol: '฿' }

/** The cents of an amount such as "1250.50"; NaN of anything else. */
export const readCents = (amount: unknown): number =>
  /^\d{1,9}(\.\d{1,2})?$/.test(text(amount)) ? Math.round(Number(amount) * 100) : NaN

export const writeCents = (cents: number): string => (cents / 100).toFixed(2)

/** "MYR 137.70" */
export const money = (cents: number, { code }: Currency): string => `${code} ${writeCents(cents)}`
