import { FlatList, StyleSheet } from 'react-native'

import { AppText } from './AppText'
import { BottomSheetModal } from './BottomSheetModal'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Touchable } from './Touchable'
import { useAfterClosing } from './useAfterClosing'

export interface Option<Value> {
  label: string
  value: Value
  iconName?: Glyph
}

interface Props<Value> {
  visible: boolean
  title: string
  options: Option<Value>[]
  /** Carries a tick. */
  selected?: Value
  onPick: (value: Value) => void
  /** Closes the sheet, also before a pick is told. */
  onDismiss: (hasPicked: boolean) => void
}

/** Offers a choice in a bottom sheet, which closes with the pick. */
export function OptionSheet<Value>({ visible, title, options, selected, onPick, onDismiss }: Props<Value>) {
  const pick = useAfterClosing(onPick)
  return (
    <BottomSheetModal visible={visible} onDismiss={() => onDismiss(false)} headerTitle={title}>
      <FlatList
        data={options}
        keyExtractor={(option, index) => `${index} ${option.label}`}
        renderItem={({ item: { label, value, iconName } }) => (
          <Touchable
            role="button"
            aria-selected={selected === undefined ? undefined : value === selected}
            style={styles.row}
            onPress={() => {
              onDismiss(true)
              pick(value)
            }}
          >
            {iconName ? <Icons name={iconName} size={20} color={colors.velmoraTextGrey} /> : null}
            <AppText textStyle={styles.label}>{label}</AppText>
            {value === selected ? <Icons name="tick" size={14} color={colors.velmoraOrange} /> : null}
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
  label: { flex: 1, fontSize: 14, fontWeight: '500' },
})
