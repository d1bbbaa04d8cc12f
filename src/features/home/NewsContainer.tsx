/*
 * Shows a single event on a scrolling page, with its title, time, picture and description. It
 * loads nothing itself: everything on the page comes from the item in its props.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { record, type ValueOf } from '../../api/readers'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { upcomingEvent } from './news'

/**
 * The component's props are typed from this reader, so a field changed in upcomingEvent changes
 * here too, and the compiler points out a use that no longer fits.
 */
export const reads = record({ item: upcomingEvent })

export default function NewsContainer({ item }: ValueOf<typeof reads>) {
  return (
    <ScreenLayout headerText={t('home.upcoming_events')}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppText textStyle={styles.title}>{item.title}</AppText>
        <AppText textStyle={styles.time}>{item.dateTime}</AppText>
        <Picture source={item.image} resizeMode="cover" style={styles.picture} />
        <AppText>{item.description}</AppText>
      </ScrollView>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
  title: { fontSize: 24 },
  time: { color: colors.velmoraTagFontGrey },
  picture: { height: 184, borderRadius: 10, backgroundColor: colors.velmoraBackgroundGrey },
})
