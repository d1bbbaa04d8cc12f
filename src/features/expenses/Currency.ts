import { flag, id, record, text, type ValueOf } from '../../api/readers'

export const currency = record({
  id,
  /** "MYR" */
  code: text,
  name: text,
  /** "RM" */
  symbol: text,
})
export type Currency = ValueOf<typeof currency>

/** A currency in which a policy pays. */
export const policyCurrency = record({
  currency,
  /** The server marks one as chosen. */
  selected: flag,
  /** The company's own. */
  is_primary: flag,
})
type PolicyCurrency = ValueOf<typeof policyCurrency>

/** The currency that a claim starts with: the chosen one, else the company's own, else the first. */
export const getCurrency = (currencies: PolicyCurrency[]): Currency | undefined =>
  (currencies.find(({ selected }) => selected) ?? currencies.find(({ is_primary }) => is_primary) ?? currencies[0])
    ?.currency

/** Only in Malaysia is it asked whether an amount includes the sales and service tax. */
export const hasSst = (currency?: Currency): boolean => currency?.code === 'MYR'
