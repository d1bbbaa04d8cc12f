import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppText } from '../../../ui/AppText'
import { AppTextInput } from '../../../ui/AppTextInput'
import { colors } from '../../../ui/colors'
import { readMasked, showMasked } from '../amounts'

interface Props {
  title: string
  /** Stands before the amount: "MYR". */
  currency?: string
  /** Takes kilometres, with one decimal, in place of money. */
  distance?: boolean
  /** "1234.50" */
  inputValue: string
  onChangeText: (amount: string) => void
}

/** A line of a form with an amount that its digits fill from the right. */
export function MaskedAmountInput({ title, currency, distance, inputValue, onChangeText }: Props) {
  const [inFocus, setInFocus] = useState(false)
  return (
    <View style={styles.row}>
      {/* The field says all that stands around it. */}
      <AppText aria-hidden textStyle={styles.title}>
        {title}
      </AppText>
      <View style={styles.amount}>
        {currency ? (
          <AppText aria-hidden textStyle={styles.currency}>
            {currency}
          </AppText>
        ) : null}
        <View style={[styles.box, inFocus && styles.inFocus]}>
          <AppTextInput
            aria-label={[title, currency].filter(Boolean).join(', ')}
            inputMode="numeric"
            selectTextOnFocus
            value={showMasked(inputValue)}
            onChangeText={(text) => onChangeText(readMasked(text, distance ? 1 : 2))}
            onFocusChange={setInFocus}
            style={styles.input}
          />
          {distance ? (
            <AppText aria-hidden textStyle={styles.unit}>
              km
            </AppText>
          ) : null}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingVertical: 6 },
  // Where less room is left beside the amount, that goes below. A phone would rather shrink the title, if it could.
  title: { flexGrow: 1, flexBasis: 72, fontSize: 14 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto' },
  currency: { fontSize: 14, fontWeight: '700' },
  box: {
    width: 130,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.velmoraFontDarkGrey,
  },
  inFocus: { borderColor: colors.velmoraOrange },
  input: { textAlign: 'right' },
  unit: { fontSize: 14, color: colors.velmoraTagFontGrey },
})
