/*
 * Lists the check-ins that are open and leads from each card to one of two scenes. The rows are
 * loaded through useLoad, read with the record below and narrowed to those with status 1. The
 * server's field names go no further than renderItem, where a row becomes the Checkin object that
 * the other scenes take. The card hands this same object on either way: its name opens the list of
 * responses, its button opens the form.
 */
import { StyleSheet, View } from 'react-native'

import { statusCheckinActionExecute } from '../../actions/statusCheckin'
import { id, list, number, record, text } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { Heading } from '../../ui/Heading'
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import type { Checkin } from './Checkin'

/**
 * The keys are those of the reply, so they must stay as the server spells them.
 * checking_setting_id serves twice: it keys the rows and is the checkinSettingId with which the
 * next scene is opened.
 */
const statusCheckinSetting = record({
  checking_setting_id: id,
  title: text,
  total_people: number,
  /** 1 while it is open. */
  status: number,
})

/** The questionnaires that are open. */
export default function StatusCheckInHomeContainer() {
  const { call } = useCall()
  const checkins = useLoad(() =>
    call(statusCheckinActionExecute, 'get_allCheckins').then(as(list(statusCheckinSetting))),
  )
  // Stays undefined until there is data, and the heading is then left out just as for an empty
  // result. Rows with status 1, 0 and 1 give two cards under the heading; rows with 0 and 0 give
  // an empty array and no heading.
  const available = checkins.data?.filter(({ status }) => status === 1)
  return (
    <ScreenLayout
      headerText={t('space.check_ins')}
      firebase={{ sceneName: 'status_check_in', className: 'StatusCheckinScreen', logEvent: 'view_status_check_in' }}
    >
      <LoadedList
        load={checkins}
        items={available}
        keyOf={({ checking_setting_id }) => String(checking_setting_id)}
        header={available?.length ? <Heading textStyle={styles.heading}>{t('checkin.available')}</Heading> : null}
        emptyState={<EmptyState emptyStateText={t('checkin.empty_checkin')} />}
        renderItem={({ checking_setting_id, title, total_people }) => (
          <StatusCheckinCard
            checkin={{ checkinSettingId: checking_setting_id, checkinName: title, totalPeople: total_people }}
          />
        )}
      />
    </ScreenLayout>
  )
}

/** Leads to what others have posted; its button to an entry of one's own. */
const StatusCheckinCard = ({ checkin }: { checkin: Checkin }) => (
  <View style={styles.card}>
    <Touchable role="button" onPress={() => open('StatusCheckInListContainer', checkin)} style={styles.name}>
      <AppText textStyle={styles.nameText}>{checkin.checkinName}</AppText>
    </Touchable>
    <Touchable
      role="button"
      aria-label={`${t('checkin.checkin_button')}, ${checkin.checkinName}`}
      onPress={() => open('StatusCheckInFormContainer', checkin)}
      style={styles.button}
    >
      <AppText textStyle={styles.buttonText}>{t('checkin.checkin_button')}</AppText>
    </Touchable>
  </View>
)

/**
 * The name takes all the width that the button leaves, and brings its own padding, so that its
 * touch area reaches the left edge of the card. That is why the card itself has padding on the
 * right only.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: 20, paddingVertical: 12, fontWeight: '700' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    marginHorizontal: 20,
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.velmoraBorderGrey,
  },
  name: { flex: 1, minWidth: 0, minHeight: 64, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  nameText: { fontSize: 14, fontWeight: '600' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 6,
    backgroundColor: colors.velmoraCyanBlue,
  },
  buttonText: { fontSize: 13, fontWeight: '600', color: colors.velmoraWhite },
})
