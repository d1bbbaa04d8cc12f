/*
 * Lists the news it is given and opens an article at a press. It loads nothing itself: the items
 * arrive as a prop, and the search in the header narrows them by title as the screen renders.
 */
import { FlatList, StyleSheet, View } from 'react-native'

import { list, record, type ValueOf } from '../../api/readers'
import { firebaseLogEvent } from '../../platform/analytics'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { useHeaderSearch } from '../../ui/useHeaderSearch'
import { newsItem, openArticle } from './news'
import { NewsPicture } from './NewsPicture'

/**
 * Describes the props of the screen. The component takes its type from here, so the two can't
 * drift apart.
 */
export const reads = record({ data: list(newsItem) })

/** All news that the home tab has loaded, with a search by title. */
export default function MoreHighlightsContainer({ data }: ValueOf<typeof reads>) {
  // Holds the search text and supplies `finds`, which the list below uses as its filter.
  const search = useHeaderSearch({
    onOpen: () => firebaseLogEvent('click_news_list_search'),
    onCancel: () => firebaseLogEvent('click_news_list_search_cancel'),
  })

  // The key joins place and URL, so two items with the same URL still differ. `EmptyState` shows
  // both when there is no news and when no title matches. With `handled`, a tap on a row works at
  // once although the search keyboard is open.
  return (
    <ScreenLayout
      headerText={t('home.highlights')}
      search={search}
      backEvent="click_news_list_back"
      firebase={{ sceneName: 'news_list_screen', className: 'NewsListScreen', logEvent: 'view_news_list_screen' }}
    >
      <FlatList
        data={data.filter(({ display_name }) => search.finds(display_name))}
        keyExtractor={(item, index) => `${index} ${item.url}`}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListEmptyComponent={<EmptyState />}
        renderItem={({ item }) => (
          <Touchable
            role="button"
            style={styles.row}
            onPress={() => {
              firebaseLogEvent('click_news_list')
              openArticle(item)
            }}
          >
            <NewsPicture item={item} style={styles.picture} />
            <View style={styles.texts}>
              <AppText numberOfLines={3} textStyle={styles.title}>
                {item.display_name}
              </AppText>
              <AppText textStyle={styles.date}>{item.publish_date}</AppText>
            </View>
          </Touchable>
        )}
      />
    </ScreenLayout>
  )
}

/**
 * `flexGrow: 1` in `list` gives the empty state the full height of the screen. The grey behind
 * `picture` fills its place until an image covers it.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 20 },
  picture: { width: 120, height: 70, borderRadius: 8, backgroundColor: colors.velmoraBackgroundGrey },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 19, fontWeight: '700' },
  date: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
