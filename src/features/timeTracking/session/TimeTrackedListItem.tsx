/*
 * Lays out one row: a slot for an icon, then a title, a subtitle and perhaps a date. It holds no
 * state; the running session and the summary fill it from timelineRows, and the summary adds rows
 * of its own.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import type { Glyph } from '../../../ui/glyphs'
import { Icons } from '../../../ui/Icons'

interface Props {
  icon?: Glyph
  color?: string
  title: string
  subtitle: string
  /**
   * An empty date is left out just like a missing one.
   */
  date?: string
}

/** One row about a session: a step of its timeline, or what it was for. */
export function TimeTrackedListItem({ icon, color = colors.velmoraOrange, title, subtitle, date }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.left}>{icon ? <Icons name={icon} size={40} color={color} /> : null}</View>
      <View style={styles.texts}>
        <AppText textStyle={styles.title}>{title}</AppText>
        <AppText textStyle={styles.subtitle}>{subtitle}</AppText>
        {date ? <AppText textStyle={styles.date}>{date}</AppText> : null}
      </View>
    </View>
  )
}

/**
 * The left slot is as wide as the icon, 40, so the texts of a row without an icon still line up.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  left: { width: 40, minHeight: 40 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 16, fontWeight: '600', color: colors.velmoraTagFontGrey },
  subtitle: { fontSize: 16, fontWeight: '600', color: colors.velmoraBlack },
  date: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
