import { isSame } from '../../../api/byValue'
import { type Currency, getCurrency } from '../Currency'
import type { ExpensePolicy } from '../ExpensePolicy'

/** What a day or night pays in a currency; 0 where nothing is set, or where the policy doesn't pay in it. */
export function rateIn({ currencies, currency_rates, rate }: ExpensePolicy, wanted?: Currency): number {
  const isWanted = (id: Currency['id'] | undefined) => isSame(id, wanted?.id)
  if (!currencies.some(({ currency }) => isWanted(currency.id))) return 0
  const listed = currency_rates.find(({ currency_id }) => isWanted(currency_id))
  // The policy's own rate names no currency: it is meant in the one that a claim starts with, and counts first there.
  return (isWanted(getCurrency(currencies)?.id) && rate) || (listed?.default_entitled ?? 0)
}

/** The currency that is wanted, or where it has no rate the first that has one. */
export function payableCurrency(policy: ExpensePolicy, wanted?: Currency): Currency | undefined {
  const currencies = policy.currencies.map(({ currency }) => currency)
  const inOrderOfRates = policy.currency_rates.map(({ currency_id }) =>
    currencies.find(({ id }) => isSame(id, currency_id)),
  )
  const found = [wanted, ...inOrderOfRates, ...currencies].find((currency) => rateIn(policy, currency) > 0)
  return found ?? wanted
}
