import { ScrollView, StyleSheet, View } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import type { Option } from './OptionSheet'
import { Touchable } from './Touchable'

interface Props<Value> {
  options: Option<Value>[]
  selected: Value
  onSelect: (value: Value) => void
}

/** A band of pills above a list, one of them selected. */
export function HorizontalFilterList<Value>({ options, selected, onSelect }: Props<Value>) {
  return (
    <View role="tablist" style={styles.band}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
        {options.map(({ label, value }) => {
          const isSelected = value === selected
          return (
            <Touchable
              key={label}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onSelect(value)}
              style={styles.touchArea}
            >
              <AppText textStyle={[styles.pill, isSelected && styles.selected]}>{label}</AppText>
            </Touchable>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.velmoraLighterGrey },
  pills: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 8 },
  touchArea: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 4 },
  pill: {
    minWidth: 44,
    lineHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    overflow: 'hidden',
    fontSize: 14,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.velmoraTextGrey,
  },
  selected: { color: colors.velmoraWhite, backgroundColor: colors.velmoraFontBlue },
})
