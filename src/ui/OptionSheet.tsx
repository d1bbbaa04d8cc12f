import { FlatList, StyleSheet } from 'react-native'

import { AppText } from './AppText'
import { BottomSheetModal } from './BottomSheetModal'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Spinner } from './Spinner'
import { Touchable } from './Touchable'
import { useAfterClosing } from './useAfterClosing'

export interface Option<Value> {
  label: string
  value: Value
  iconName?: Glyph
  /** Does nothing but close the sheet. The others lead on, and show an arrow. */
  isCancel?: boolean
}

interface Props<Value> {
  visible: boolean
  title: string
  /** Nothing while they are being read. */
  options?: Option<Value>[]
  /** Carries a tick. */
  selected?: Value
  /** Told at once, where the choice fills a field: whoever is quick sends the form before the sheet has gone. */
  onChoose?: (value: Value) => void
  /** Told once the sheet has gone, where the choice may open something else. */
  onPick?: (value: Value) => void
  /** Closes the sheet, also before a choice is told. */
  onDismiss: (hasPicked: boolean) => void
}

/** Offers a choice in a bottom sheet, which closes with the pick. */
export function OptionSheet<Value>({ visible, title, options, selected, onChoose, onPick, onDismiss }: Props<Value>) {
  const pick = useAfterClosing((value: Value) => onPick?.(value))
  return (
    <BottomSheetModal visible={visible} onDismiss={() => onDismiss(false)} headerTitle={title}>
      <FlatList
        data={options}
        keyExtractor={(option, index) => `${index} ${option.label}`}
        ListEmptyComponent={options ? null : <Spinner style={styles.row} />}
        renderItem={({ item: { label, value, iconName, isCancel } }) => (
          <Touchable
            role="button"
            aria-selected={selected === undefined ? undefined : value === selected}
            style={styles.row}
            onPress={() => {
              onDismiss(true)
              onChoose?.(value)
              pick(value)
            }}
          >
            {iconName ? <Icons name={iconName} size={20} color={colors.velmoraTextGrey} /> : null}
            <AppText textStyle={styles.label}>{label}</AppText>
            {value === selected ? (
              <Icons name="tick" size={14} color={colors.velmoraOrange} />
            ) : isCancel ? null : (
              <Icons name="arrow-right" size={14} color={colors.velmoraFontGrey} />
            )}
          </Touchable>
        )}
      />
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: colors.velmoraBackgroundGrey,
  },
  label: { flex: 1, minWidth: 0, fontSize: 14, fontWeight: '500' },
})
