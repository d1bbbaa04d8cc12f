import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { loseMiddle } from '../platform/loseMiddle'
import { AppText } from './AppText'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { SpokenText } from './SpokenText'
import { Touchable } from './Touchable'

interface Props {
  /** A glyph, picture or drawing before the text. */
  left?: ReactNode
  title: string
  /** Follows the title on its line: a coloured text, a mark. */
  afterTitle?: ReactNode
  /** For the names of files, which differ in their ends. */
  truncateMiddle?: boolean
  description?: string | null
  /** A small blue line below the rest. */
  note?: string
  /** How much waits behind the row, in place of the glyph. */
  badge?: { count: number; label: string }
  iconName?: Glyph
  iconColor?: string
  /** What the glyph says, where it says more than that the row leads somewhere. */
  iconLabel?: string
  /** It can't be chosen at the moment; a tap may say why. */
  isGreyed?: boolean
  /** Belongs to the row or title above it. */
  isNested?: boolean
  onPress?: () => void
  /** Makes the glyph at the right a button of its own. */
  iconAction?: { label: string; onPress: () => void }
}

/** A row of a list: what it leads to, and a glyph at the right. */
export function ListRow(props: Props) {
  const { left, title, afterTitle, truncateMiddle, description, note, onPress, iconAction } = props
  const { iconName, iconColor = colors.velmoraFontGrey, isGreyed, iconLabel, isNested, badge } = props
  function icon() {
    if (badge) {
      return (
        <SpokenText spoken={badge.label} textStyle={styles.badge}>
          {badge.count}
        </SpokenText>
      )
    }
    if (!iconName) return null
    const glyph = <Icons name={iconName} size={16} color={iconColor} />
    return iconLabel ? (
      <View role="img" aria-label={iconLabel}>
        {glyph}
      </View>
    ) : (
      glyph
    )
  }

  return (
    <View style={[styles.row, isGreyed && styles.greyRow, isNested && styles.nestedRow]}>
      <Touchable role={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.main}>
        {left}
        <View style={styles.texts}>
          <View style={styles.titleLine}>
            <AppText {...(truncateMiddle && loseMiddle)} textStyle={[styles.title, isGreyed && styles.greyText]}>
              {title}
            </AppText>
            {afterTitle}
          </View>
          {description ? (
            <AppText textStyle={[styles.description, isGreyed && styles.greyText]}>{description}</AppText>
          ) : null}
          {note ? <AppText textStyle={styles.note}>{note}</AppText> : null}
        </View>
        {iconAction ? null : icon()}
      </Touchable>
      {iconAction ? (
        <Touchable role="button" aria-label={iconAction.label} onPress={iconAction.onPress} style={styles.action}>
          {icon()}
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  greyRow: { backgroundColor: colors.velmoraBackgroundGrey },
  nestedRow: { paddingLeft: 16, backgroundColor: colors.velmoraLighterGrey },
  greyText: { color: colors.velmoraTagFontGrey },
  main: {
    flex: 1,
    minWidth: 0,
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, minWidth: 0, fontSize: 14, fontWeight: '500' },
  description: { fontSize: 12, color: colors.velmoraTextGrey },
  note: { fontSize: 12, color: colors.velmoraLinkBlue },
  badge: {
    minWidth: 22,
    height: 22,
    lineHeight: 22,
    paddingHorizontal: 6,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.velmoraWhite,
    backgroundColor: colors.velmoraLinkBlue,
  },
  action: { minWidth: 56, alignItems: 'center', justifyContent: 'center' },
})
