import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { Touchable } from '../ui/Touchable'
import { useWidth } from '../ui/windowSize'

export interface FeatureTileItem {
  tileText: string
  tileImage: ReactElement
  redirect: () => void
  testID?: string
  /** How many wait behind it; none for 0. */
  badge?: number
}

const COLUMNS = 3

/** The functions of a module as square tiles, three to a row. */
export function FeatureTileGrid({ tileArray }: { tileArray: FeatureTileItem[] }) {
  // No fourth cell fits into a row within a screen's margins.
  const side = useWidth() / 4
  const fillers = (COLUMNS - (tileArray.length % COLUMNS)) % COLUMNS
  return (
    <View style={styles.grid}>
      {tileArray.map((tile) => (
        <FeatureTile key={tile.tileText} side={side} {...tile} />
      ))}
      {Array.from({ length: fillers }, (_, index) => (
        <View key={index} style={{ width: side }} />
      ))}
    </View>
  )
}

function FeatureTile({ side, tileText, tileImage, redirect, testID, badge = 0 }: FeatureTileItem & { side: number }) {
  return (
    <Touchable
      role="button"
      aria-label={badge > 0 ? `${tileText}, ${badge}` : undefined}
      testID={testID}
      onPress={redirect}
      // From the tile's middle: the pictures of a row stand at one height, however many lines their captions have.
      style={[styles.tile, { width: side, minHeight: side, paddingTop: Math.max(4, side / 2 - 33) }]}
    >
      <View style={styles.picture}>{tileImage}</View>
      <AppText textStyle={styles.caption}>{tileText}</AppText>
      {badge > 0 ? <AppText textStyle={styles.badge}>{badge}</AppText> : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tile: {
    marginBottom: 20,
    alignItems: 'center',
    paddingBottom: 4,
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: colors.velmoraWhite,
    boxShadow: '0 1px 5px rgba(43, 43, 43, 0.2)',
  },
  picture: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    minWidth: 20,
    lineHeight: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    textAlign: 'center',
    color: colors.velmoraWhite,
    backgroundColor: colors.velmoraFontBlue,
  },
  caption: { marginTop: 6, fontSize: 12, textAlign: 'center' },
})
