import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { isSame } from '../../../api/byValue'
import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import { OptionSheet } from '../../../ui/OptionSheet'
import { OutlinedValueBox } from '../../../ui/OutlinedTextInput'
import type { Currency } from '../Currency'
import { rulesOf } from '../generations'
import type { Claim } from './useClaimForm'

interface Props {
  claim: Claim
  /** Where more follows from the choice than the currency. */
  onChoose?: (currency: Currency) => void
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** The currency of a claim. Who opens the list has to say anew whether the tax is included. */
export function CurrencyField({ claim, onChoose, ...box }: Props) {
  const { policy, manager, form, change } = claim
  const [isOpen, setIsOpen] = useState(false)
  const event = manager ? 'currency_on_behalf_expenses' : 'currency_apply_expenses'
  const currencies = policy.currencies.map(({ currency }) => currency)

  function openSheet() {
    firebaseLogEvent(`click_${event}`)
    // An earlier form doesn't ask for it, but keeps what a draft says.
    if (form.is_sst && rulesOf(policy).asksForSst) change({ is_sst: false })
    setIsOpen(true)
  }

  function closeSheet() {
    firebaseLogEvent(`click_close_${event}`)
    setIsOpen(false)
  }

  return (
    <>
      <OutlinedValueBox
        {...box}
        placeholder={t('expense.currency')}
        textValue={form.currency?.code}
        rightIconName="arrow-right"
        onPress={openSheet}
      />
      <OptionSheet
        visible={isOpen}
        title={t('expense.choose_currency')}
        options={currencies.map((currency) => ({
          label: [currency.name, `(${currency.code})`].filter(Boolean).join(' '),
          value: currency,
        }))}
        selected={currencies.find(({ id }) => isSame(id, form.currency?.id))}
        onChoose={onChoose ?? ((currency) => change({ currency }))}
        onDismiss={closeSheet}
      />
    </>
  )
}
