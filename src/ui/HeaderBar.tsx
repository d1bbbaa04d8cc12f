import type { ReactNode } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { appStyle } from './appStyle'
import { AppText } from './AppText'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Heading } from './Heading'
import { Icons } from './Icons'
import { OfflineBanner } from './OfflineBanner'
import { Touchable } from './Touchable'

/** A control at the right of the header: a glyph, or a text when it has none. */
export interface HeaderAction {
  label: string
  iconName?: Glyph
  color?: string
  onPress: () => void
}

export interface HeaderProps {
  headerText?: string
  /** Draws a back arrow. */
  onBack?: () => void
  backTestID?: string
  /** Draws a cross in its place: the screen isn't on the way to anything. */
  hasCross?: boolean
  actions?: HeaderAction[]
  /** Drawn after the actions, such as a menu. */
  right?: ReactNode
}

export function HeaderBar({ headerText, onBack, backTestID, hasCross, actions = [], right }: HeaderProps) {
  return (
    <View style={appStyle.headerStyle}>
      <View style={styles.row}>
        <View style={styles.side}>
          {onBack ? (
            <Touchable
              role="button"
              aria-label={t(hasCross ? 'common.close' : 'accessibility.back')}
              testID={backTestID}
              onPress={onBack}
              style={styles.control}
            >
              <Icons name={hasCross ? 'cancel' : 'back-arrow'} size={hasCross ? 16 : 20} color={colors.velmoraBlack} />
            </Touchable>
          ) : null}
        </View>
        {headerText ? (
          <Heading level={1} numberOfLines={2} textStyle={styles.title}>
            {headerText}
          </Heading>
        ) : null}
        <View style={[styles.side, styles.right]}>
          {actions.map(({ label, iconName, color = colors.velmoraLinkBlue, onPress }) => (
            <Touchable
              key={label}
              role="button"
              aria-label={label}
              // An iPhone corrects the last word once its field loses the focus, which has to come before the press counts.
              onPressIn={Keyboard.dismiss}
              onPress={onPress}
              style={styles.control}
            >
              {iconName ? (
                <Icons name={iconName} size={20} color={color} />
              ) : (
                <AppText textStyle={styles.textAction}>{label}</AppText>
              )}
            </Touchable>
          ))}
          {right}
        </View>
      </View>
      <OfflineBanner />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Both alike, so that the title stands in the middle, unless the controls need more.
  side: { minWidth: '25%', flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  control: { minWidth: 44, minHeight: 48, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  title: {
    flex: 1,
    minWidth: 0,
    // A browser would cut the dots of a shortened title off at its edge.
    marginHorizontal: -6,
    paddingHorizontal: 6,
    fontSize: 18,
    fontWeight: '700',
    textAlign: 'center',
  },
  textAction: { fontWeight: '600', color: colors.velmoraLinkBlue },
})
