import { number, type Read } from '../../api/readers'
import type { Currency } from './Currency'

/** A sum of money, or of days: what the server leaves out counts as nothing. */
export const sum: Read<number> = (value) => number(value) ?? 0

/** What a form holds of a sum: "12.50". */
export const amount: Read<string> = (value) => sum(value).toFixed(2)

/** A rate as it shows, to the cent: whoever reckons with it by hand gets the same. */
export const rate: Read<number> = (value) => Number(amount(value))

/** "1,234.50" */
export function numberWithCommas(value: number, decimals = 2): string {
  const [whole = '', ...rest] = value.toFixed(decimals).split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...rest].join('.')
}

/** "MYR 1234.50", or "MYR -" while nobody knows the sum. */
export const money = (currency: Pick<Currency, 'code'> | undefined, value: number | string | undefined): string =>
  [currency?.code, value === undefined ? '-' : amount(value)].filter(Boolean).join(' ')

/** What the digits of a masked field stand for, the last of them behind the point: "1 234.5" with two is "123.45". */
export function readMasked(text: string, decimals: number): string {
  const digits = text
    .replace(/\D/g, '')
    .replace(/^0+/, '')
    .padStart(decimals + 1, '0')
  return `${digits.slice(0, -decimals)}.${digits.slice(-decimals)}`
}

/** An amount as a masked field shows it: "1 234.50". */
export const showMasked = (value: string): string => value.replace(/\B(?=(\d{3})+\.)/g, ' ')
