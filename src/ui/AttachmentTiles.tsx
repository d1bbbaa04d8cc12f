import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'

/** The sides of a tile. */
export const TILE = 100
/** What is free above a tile and at its right. The button that removes it reaches into it. */
export const TILE_MARGIN = 10

/** Attachments, in rows. */
export const AttachmentTiles = ({ children }: { children: ReactNode }) => (
  <View role="group" aria-label={t('common.attachments')} tabIndex={-1} style={styles.rows}>
    {children}
  </View>
)

const styles = StyleSheet.create({
  // The last tile's margin lies in the page's own, so that three of them fit on a small phone.
  rows: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -TILE_MARGIN },
})
