/*
 * Holds the header look and text styles for screens to share; the header's `zIndex` lifts it over
 * its siblings, so that what is drawn after it doesn't cover its shadow.
 */
import { StyleSheet } from 'react-native'

import { colors } from './colors'

export const appStyle = StyleSheet.create({
  headerStyle: {
    backgroundColor: colors.velmoraWhite,
    boxShadow: '0 2px 2px rgba(168, 168, 168, 0.4)',
    zIndex: 1,
  },
  fontStyle: { fontWeight: '700', fontSize: 16, textAlign: 'center', color: colors.velmoraBlack },
  formDefaultHeading: { fontSize: 14, fontWeight: '600', color: colors.velmoraBlack },
  summaryHeading: { fontSize: 14, fontWeight: '600', color: colors.velmoraFontGrey, paddingBottom: 8 },
  summaryContent: { fontSize: 14, fontWeight: '600', color: colors.velmoraBlack },
  greyText: { fontSize: 14, fontWeight: '700', color: colors.velmoraFontGrey },
})
