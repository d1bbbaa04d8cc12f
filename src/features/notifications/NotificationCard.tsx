/*
 * Draws one notification as a row: a picture, the title, the message, its time and a menu. The row
 * holds no state and sends nothing; taps and menu choices go to the callbacks, and the look
 * follows the item it is given. An unread item shows a dot, a tinted background and heavier text,
 * which go once the parent passes the item with is_read true.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { NotificationOptionsMenu } from '../../ui/NotificationOptionsMenu'
import { Picture } from '../../ui/Picture'
import { TimeAgo } from '../../ui/TimeAgo'
import { Touchable } from '../../ui/Touchable'
import { getModuleData } from '../home/getModuleData'
import type { NotificationItem } from './inbox'

interface Props {
  item: NotificationItem
  onOpen: () => void
  /**
   * Carries no direction: the parent decides from the item's is_read whether to mark it as read or
   * unread.
   */
  onToggleRead: () => void
  onDelete: () => void
}

export function NotificationCard({ item, onOpen, onToggleRead, onDelete }: Props) {
  const isRead = item.is_read
  // A module that getModuleData doesn't know, or that has no picture, gets the announcement
  // picture.
  const picture = getModuleData(item.module)?.img ?? require('../../resources/assets/announcement.png')
  // The menu stands beside the Touchable, not inside it, so that using it doesn't also open the
  // notification.
  return (
    <View style={[styles.card, !isRead && styles.unread]}>
      <Touchable role="button" onPress={onOpen} style={styles.content}>
        {isRead ? null : <View role="img" aria-label={t('accessibility.unread')} style={styles.dot} />}
        <View style={styles.circle}>
          <Picture source={picture} size={24} />
        </View>
        <View style={styles.texts}>
          <AppText numberOfLines={1} textStyle={[styles.title, !isRead && styles.bold]}>
            {item.title}
          </AppText>
          <AppText numberOfLines={3} textStyle={[styles.message, !isRead && styles.semiBold]}>
            {item.message}
          </AppText>
          <TimeAgo hideAgo time={item.created_at} textStyle={styles.time} />
        </View>
      </Touchable>
      <NotificationOptionsMenu title={item.title} isRead={isRead} onToggleRead={onToggleRead} onDelete={onDelete} />
    </View>
  )
}

/**
 * The dot lies outside the row's flow: it spans 6 to 14 from the left, within the content's
 * padding of 20, so nothing shifts when it disappears.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.velmoraBackgroundGrey,
    backgroundColor: colors.velmoraWhite,
  },
  unread: { backgroundColor: colors.velmoraLightOrange },
  content: { flex: 1, flexDirection: 'row', gap: 12, paddingVertical: 12, paddingLeft: 20 },
  dot: {
    position: 'absolute',
    left: 6,
    top: '50%',
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.velmoraOrange,
  },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.velmoraBorderGrey,
    borderRadius: 24,
    backgroundColor: colors.velmoraWhite,
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14 },
  bold: { fontWeight: '700' },
  message: { fontSize: 12, lineHeight: 17, color: colors.velmoraTextGrey },
  semiBold: { fontWeight: '600' },
  time: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
