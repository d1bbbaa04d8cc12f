/*
 * Draws the dialog for a user whose device isn't where the team may clock in, and offers another
 * try. It keeps no state: `useOffice` hands over the whereabouts and distance of the check that
 * failed, and the user's answer goes straight back through `onAnswer`.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { CustomModal } from '../../../ui/CustomModal'
import { Heading } from '../../../ui/Heading'
import { Icons } from '../../../ui/Icons'
import { Picture } from '../../../ui/Picture'
import type { Whereabouts } from './readWhereabouts'

interface Props {
  /**
   * Turns false while the other props stay as they are, so the text is still there as the dialog
   * closes.
   */
  visible: boolean
  whereabouts: Whereabouts
  /** To the office, where that is known. */
  kilometres?: number
  /** True to try again. */
  onAnswer: (isRetrying: boolean) => void
}

/** Says where the device is, when the team can't clock in from there. */
export function NotInRangeModal({ visible, whereabouts: { latitude, longitude }, kilometres, onAnswer }: Props) {
  // An unread coordinate shows as "-". It is compared with '' and not tested for truth, since 0 is
  // a real latitude or longitude; likewise, a distance of 0 still counts as known. The distance is
  // written in whole metres: 1.0006 km gives 1001. Each line is its own React key below, so no two
  // may read the same.
  const lines = [
    t('timetracking.clockin_not_in_range_lat') + (latitude === '' ? '-' : latitude),
    t('timetracking.clockin_not_in_range_long') + (longitude === '' ? '-' : longitude),
    kilometres === undefined
      ? t('timetracking.clockin_not_in_range_distance_empty')
      : t('timetracking.clockin_not_in_range_distance', { distance: Math.round(kilometres * 1000) }),
  ]
  return (
    <CustomModal
      visible={visible}
      confirmText={t('timetracking.retry')}
      onAnswer={onAnswer}
      message={
        <>
          <Picture source={require('../../../resources/assets/No_Internet.png')} style={styles.picture} />
          <Heading textStyle={styles.title}>{t('timetracking.clockin_not_in_range')}</Heading>
          <AppText textStyle={styles.text}>{t('timetracking.clockin_not_in_range_description')}</AppText>
        </>
      }
    >
      <View style={styles.box}>
        {lines.map((line) => (
          <AppText key={line} textStyle={styles.text}>
            {line}
          </AppText>
        ))}
      </View>
      <View style={styles.hint}>
        <Icons name="about" size={14} color={colors.velmoraTagFontGrey} />
        <AppText textStyle={styles.small}>{t('timetracking.not_in_range_suggestion')}</AppText>
      </View>
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  picture: { width: 120, height: 100, alignSelf: 'center' },
  title: { marginVertical: 8, fontSize: 18, fontWeight: '700', textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center' },
  box: {
    marginVertical: 12,
    padding: 12,
    gap: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBorderGrey,
  },
  hint: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  small: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
