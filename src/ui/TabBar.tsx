/*
 * Lays out equally wide tabs in a row and reports a tap by the tab's position in the list. It
 * keeps no state: the parent passes the selected position in and has to change it in answer to
 * `onSelect`, otherwise the same tab stays marked.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Tab {
  iconName: Glyph
  /**
   * Also serves as the React key, so two tabs of one bar need different labels.
   */
  label: string
  /** A number on the icon; none for 0. */
  badge?: number
}

interface Props {
  tabs: Tab[]
  /** The position of the tab that shows. */
  selected: number
  /**
   * Called for a tap on the tab that already shows, too.
   */
  onSelect: (position: number) => void
}

/** Leads from one page of a screen to the other, at its foot. */
export const TabBar = ({ tabs, selected, onSelect }: Props) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map(({ iconName, label, badge = 0 }, position) => {
      // One colour for icon and label, so that both change together.
      const color = position === selected ? colors.velmoraTextGrey : colors.velmoraFontGrey
      return (
        <Touchable
          key={label}
          role="tab"
          aria-selected={position === selected}
          onPress={() => onSelect(position)}
          style={styles.tab}
        >
          <Icons name={iconName} size={20} color={color} />
          <AppText textStyle={[styles.label, { color }]}>{label}</AppText>
          {badge > 0 ? <AppText textStyle={styles.badge}>{badge}</AppText> : null}
        </Touchable>
      )
    })}
  </View>
)

/**
 * The badge is taken out of the layout, so its coming and going doesn't shift the icon or label.
 * With a radius of half its height, it is a circle at 18 wide and a pill once more digits widen
 * it.
 */
const styles = StyleSheet.create({
  bar: { height: 65, flexDirection: 'row', boxShadow: '0 -1px 4px rgba(43, 43, 43, 0.1)' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  label: { fontSize: 10, fontWeight: '500' },
  badge: {
    position: 'absolute',
    top: 8,
    left: '54%',
    minWidth: 18,
    height: 18,
    lineHeight: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    fontSize: 10,
    textAlign: 'center',
    color: colors.velmoraWhite,
    backgroundColor: colors.velmoraButtonRed,
  },
})
