/*
 * Loads the news and shows the first three items as cards in a horizontal strip. A failure takes
 * the place of the strip and offers a retry; otherwise the strip holds a placeholder until data is
 * there. Pressing a card logs the event and opens the article, while the header's link leads to
 * the whole list.
 */
import { StyleSheet, View } from 'react-native'

import { newsActionExecute } from '../../actions/news'
import { list, record } from '../../api/readers'
import { bodyAs } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { HorizontalScrollView } from '../../ui/HorizontalScrollView'
import { LoadFailure } from '../../ui/LoadFailure'
import { SectionHeader } from '../../ui/SectionHeader'
import { newsItem, openArticle } from './news'
import { NewsCard, NewsCardPlaceholder } from './NewsCard'

const latestNews = record({ news: list(newsItem) })

/** The latest news of the company. A placeholder keeps its place until it has come. */
export function NewsStrip() {
  const { call } = useCall()
  // The reply passes through the latestNews reader before it becomes data. An empty list still
  // counts as data, so it gives a strip without cards and not the placeholder.
  const { data, failure, reload } = useLoad(() => call(newsActionExecute, 'get_news').then(bodyAs(latestNews)))

  return (
    <View>
      <SectionHeader
        title={t('home.news')}
        more={
          data !== undefined &&
          data.news.length > 0 && {
            text: t('home.see_more'),
            onPress() {
              firebaseLogEvent('click_news_see_more')
              // Hands over the full list already loaded, not just the three items on show.
              open('MoreHighlightsContainer', { data: data.news })
            },
          }
        }
      />
      {failure ? (
        <View style={styles.failure}>
          <LoadFailure message={failure} onRetry={reload} />
        </View>
      ) : (
        <HorizontalScrollView contentContainerStyle={styles.cards}>
          {data ? (
            data.news.slice(0, 3).map((item, index) => (
              <NewsCard
                key={index}
                item={item}
                onPress={() => {
                  firebaseLogEvent('click_news')
                  openArticle(item)
                }}
              />
            ))
          ) : (
            <NewsCardPlaceholder />
          )}
        </HorizontalScrollView>
      )}
    </View>
  )
}

/**
 * The 236 is the card's height of 220 plus the strip's vertical padding of 8 above and below, so
 * it has to change along with either.
 */
const styles = StyleSheet.create({
  /** As high as the cards, so that nothing below moves. */
  failure: { height: 236, justifyContent: 'center' },
  cards: { gap: 12, paddingVertical: 8, paddingHorizontal: 20 },
})
