/*
 * Draws one row of a settings list in one of two forms. Without a toggle the whole row is a button
 * with an arrow; with one it is a plain view in which only the toggle reacts. Both forms share the
 * same icon and texts. The row keeps no state, so its owner has to pass the new value back in
 * after a change.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import type { Glyph } from '../../ui/glyphs'
import { Icons } from '../../ui/Icons'
import { Toggle } from '../../ui/Toggle'
import { Touchable } from '../../ui/Touchable'

/**
 * A given toggle wins: the press handler is then not used at all.
 */
interface Props {
  leftIconName?: Glyph
  title: string
  description?: string
  /** Leads somewhere: an arrow stands at the right. */
  onPress?: () => void
  /** Stands at the right in place of the arrow. */
  toggle?: { value: boolean; onChange: () => void }
}

export function SettingsRow({ leftIconName, title, description, onPress, toggle }: Props) {
  // Beside a toggle the texts are hidden from screen readers, because the toggle's label already
  // speaks them. The title is bold whenever a description is given, even an empty one, which
  // itself isn't drawn.
  const texts = (
    <>
      {leftIconName ? <Icons name={leftIconName} size={20} color={colors.velmoraFontGrey} /> : null}
      <View aria-hidden={Boolean(toggle)} style={styles.texts}>
        <AppText textStyle={[styles.title, description !== undefined && styles.bold]}>{title}</AppText>
        {description ? <AppText textStyle={styles.description}>{description}</AppText> : null}
      </View>
    </>
  )
  if (!toggle) {
    return (
      <Touchable role="button" onPress={onPress} style={styles.row}>
        {texts}
        <Icons name="arrow-right" size={14} color={colors.velmoraFontGrey} />
      </Touchable>
    )
  }
  return (
    <View style={styles.row}>
      {texts}
      <Toggle
        aria-label={[title, description].filter(Boolean).join(', ')}
        value={toggle.value}
        onValueChange={toggle.onChange}
      />
    </View>
  )
}

/**
 * The margin of -1 pulls each row over the bottom border of the one above, so neighbours share a
 * line one unit thick instead of two.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: -1,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
    backgroundColor: colors.velmoraLighterGrey,
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14 },
  bold: { fontWeight: '700' },
  description: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
