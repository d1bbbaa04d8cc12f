/*
 * Draws one news item as a pressable card: picture on top, a title of at most two lines, and a
 * "read now" row at the bottom. What a press does is left to the caller. The placeholder reuses
 * the card's own style, so it takes the same space and nothing shifts when the real card replaces
 * it.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { Touchable } from '../../ui/Touchable'
import { width } from '../../ui/windowSize'
import type { NewsItem } from './news'
import { NewsPicture } from './NewsPicture'

export function NewsCard({ item, onPress }: { item: NewsItem; onPress: () => void }) {
  return (
    <Touchable role="button" onPress={onPress} style={styles.card}>
      <NewsPicture item={item} style={styles.picture} />
      <AppText numberOfLines={2} textStyle={styles.title}>
        {item.display_name}
      </AppText>
      <View style={styles.more}>
        <AppText textStyle={styles.moreText}>{t('home.read_now')}</AppText>
        <Icons name="arrow-right" size={10} color={colors.velmoraLinkBlue} />
      </View>
    </Touchable>
  )
}

/** Keeps the place of a card whose news is on its way. */
export const NewsCardPlaceholder = () => <View style={[styles.card, styles.placeholder]} />

/**
 * The fixed height has to hold a full card: the picture takes 125 and a two-line title 10 + 2 × 20
 * = 50, which leaves 45 of the 220 for the bottom row. The automatic top margin keeps that row at
 * the bottom when the title has one line. The width is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  card: {
    width: width * 0.75,
    height: 220,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.velmoraWhite,
    boxShadow: '0 1px 6px rgba(43, 43, 43, 0.16)',
  },
  placeholder: { backgroundColor: colors.velmoraBackgroundGrey, boxShadow: 'none' },
  picture: { width: '100%', height: 125, backgroundColor: colors.velmoraBackgroundGrey },
  title: { paddingTop: 10, paddingHorizontal: 12, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  more: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center', gap: 6, padding: 12, paddingTop: 0 },
  moreText: { fontSize: 12, fontWeight: '600', color: colors.velmoraLinkBlue },
})
