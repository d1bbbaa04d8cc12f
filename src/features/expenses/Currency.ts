import { type Flag, type Id, isOn } from '../../api/byValue'

export interface Currency {
  id: Id
  /** "MYR" */
  code: string
  name?: string
  /** "RM" */
  symbol?: string
}

/** A currency in which a policy pays. */
export interface PolicyCurrency {
  currency: Currency
  /** The server marks one as chosen. */
  selected?: Flag
  /** The company's own. */
  is_primary?: Flag
}

/** The currency that a claim starts with: the chosen one, else the company's own, else the first. */
export const getCurrency = (currencies: PolicyCurrency[]): Currency | undefined =>
  (
    currencies.find(({ selected }) => isOn(selected)) ??
    currencies.find(({ is_primary }) => isOn(is_primary)) ??
    currencies[0]
  )?.currency

/** Only in Malaysia is it asked whether an amount includes the sales and service tax. */
export const hasSst = (currency?: Currency): boolean => currency?.code === 'MYR'
