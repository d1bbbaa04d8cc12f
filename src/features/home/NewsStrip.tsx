import { ScrollView, StyleSheet, View } from 'react-native'

import { newsActionExecute } from '../../actions/news'
import { list, record } from '../../api/readers'
import { bodyAs } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Heading } from '../../ui/Heading'
import { Icons } from '../../ui/Icons'
import { LoadFailure } from '../../ui/LoadFailure'
import { Touchable } from '../../ui/Touchable'
import { newsItem, openArticle } from './news'
import { NewsCard, NewsCardPlaceholder } from './NewsCard'

const latestNews = record({ news: list(newsItem) })

/** The latest news of the company. A placeholder keeps its place until it has come. */
export function NewsStrip() {
  const { call } = useCall()
  const { data, failure, reload } = useLoad(() => call(newsActionExecute, 'get_news').then(bodyAs(latestNews)))

  return (
    <View>
      <View style={styles.header}>
        <Heading textStyle={styles.title}>{t('home.news')}</Heading>
        {data?.news.length ? (
          <Touchable
            role="button"
            style={styles.all}
            onPress={() => {
              firebaseLogEvent('click_news_see_more')
              open('MoreHighlightsContainer', { data: data.news })
            }}
          >
            <AppText textStyle={styles.allText}>{t('home.see_more')}</AppText>
            <Icons name="arrow-right" size={10} color={colors.velmoraLinkBlue} />
          </Touchable>
        ) : null}
      </View>
      {failure ? (
        <View style={styles.failure}>
          <LoadFailure message={failure} onRetry={reload} />
        </View>
      ) : (
        <ScrollView
          horizontal
          tabIndex={-1}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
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
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingLeft: 20 },
  title: { flex: 1, fontWeight: '700' },
  all: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 20 },
  allText: { fontSize: 12, fontWeight: '600', color: colors.velmoraLinkBlue },
  /** As high as the cards, so that nothing below moves. */
  failure: { height: 236, justifyContent: 'center' },
  cards: { gap: 12, paddingVertical: 8, paddingHorizontal: 20 },
})
