import type { Currency } from './Currency'

type Amount = number | string | null | undefined

/** "1,234.50" */
export function numberWithCommas(value: Amount, decimals = 2): string {
  if (value === null || value === undefined) return '0.00'
  const [whole = '', ...rest] = Number(value).toFixed(decimals).split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...rest].join('.')
}

/** "MYR 1234.50"; what the server leaves out counts as nothing. */
export const money = (currency: Pick<Currency, 'code'> | undefined, amount: Amount): string =>
  [currency?.code, (Number(amount) || 0).toFixed(2)].filter(Boolean).join(' ')

/** What the digits of a masked field stand for, the last of them behind the point: "1 234.5" with two is "123.45". */
export function readMasked(text: string, decimals: number): string {
  const digits = text
    .replace(/\D/g, '')
    .replace(/^0+/, '')
    .padStart(decimals + 1, '0')
  return `${digits.slice(0, -decimals)}.${digits.slice(-decimals)}`
}

/** An amount as a masked field shows it: "1 234.50". */
export const showMasked = (amount: string): string => amount.replace(/\B(?=(\d{3})+\.)/g, ' ')
