/*
 * Lists the kinds held in the leave_policies of one special policy, under the balance that they
 * share. A tap goes to onChoose if it is given, and otherwise opens the calendar for that kind.
 * With no kinds, an empty state takes the place of the rows.
 */
import { FlatList, StyleSheet, View } from 'react-native'

import { record } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { EmptyState } from '../../../ui/EmptyState'
import { ListRow } from '../../../ui/ListRow'
import { Picture } from '../../../ui/Picture'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { daysText, dayWord, type LeavePolicy, leavePolicy, policyKey } from '../LeavePolicy'
import type { LeaveApplication } from './LeaveApplication'

export const reads = record({ selected_leave_type: leavePolicy })

const firebase = {
  sceneName: 'apply_special_leave_screen',
  className: 'ApplySpecialLeaveScene',
  logEvent: 'view_apply_special_leave_screen',
}

/**
 * Says how long a special leave may last, or that one is waiting for approval, which keeps it from being asked again.
 */
function describe({ balance, entitled }: LeavePolicy): string {
  // Only an exact 0 means waiting. An undefined balance goes on to the entitled days.
  if (balance === 0) return t('leaves.special_leaves.pending')
  return entitled === undefined
    ? ''
    : `${t('leaves.special_leaves.entitled', { days: entitled })} ${dayWord(entitled).toLowerCase()}`
}

interface Props extends LeaveApplication {
  /** What a tap does, if it doesn't begin an application. */
  onChoose?: (policy: LeavePolicy) => void
  /**
   * Nothing is loaded here, so the screen is busy just when its owner says so.
   */
  busy?: boolean
}

/** The kinds of special leave, which share their days. */
export default function SpecialLeaveContainer({ onChoose, busy, ...application }: Props) {
  const { selected_leave_type: special, leave_request_type } = application
  const manager = leave_request_type.manager_details
  // This balance is the shared one for the header. The balance of each kind is read in its row and
  // tells whether that kind is waiting.
  const { leave_policies: policies, balance } = special
  return (
    <ScreenLayout headerText={t('leaves.special_leaves.title')} busy={busy} firebase={firebase}>
      <OnBehalfBanner manager={manager} />
      <FlatList
        data={policies}
        keyExtractor={policyKey}
        renderItem={({ item }) => {
          // The same test as in describe, so that the row that says it is pending is also the one
          // without an arrow or a press. The two have to change together.
          const isWaiting = item.balance === 0
          // The tapped kind comes after the spread and so replaces the special policy, while the
          // rest of the application goes on unchanged. The other way round, the calendar would get
          // the special policy itself.
          const apply = () => open('LeaveDaySelectionContainer', { ...application, selected_leave_type: item })
          return (
            <ListRow
              title={item.display_name}
              note={describe(item)}
              iconName={isWaiting ? undefined : 'arrow-right'}
              onPress={isWaiting ? undefined : () => (onChoose ? onChoose(item) : apply())}
            />
          )
        }}
        ListHeaderComponent={policies.length > 0 && balance !== undefined ? <DaysLeft balance={balance} /> : null}
        ListEmptyComponent={
          <EmptyState
            headingText={t('leaves.apply_leave.placeholder.title')}
            emptyStateText={t('leaves.apply_leave.placeholder.subtitle')}
          />
        }
        contentContainerStyle={styles.content}
      />
    </ScreenLayout>
  )
}

/**
 * Left out while the balance is undefined, but shown for a balance of 0. The number is a text
 * within the text, so it can be bold and still wrap with the sentence.
 */
function DaysLeft({ balance }: { balance: number }) {
  return (
    <View style={styles.header}>
      <Picture source={require('../../../resources/assets/special_leave.png')} style={styles.picture} />
      <AppText textStyle={styles.text}>
        {t('leaves.special_leaves.days_left')}
        <AppText textStyle={styles.days}>{daysText(balance)}</AppText>
        {t('leaves.special_leaves.days_left_bold')}
      </AppText>
    </View>
  )
}

/**
 * flexGrow lets the content fill the height of a list that is short or empty.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  header: { alignItems: 'center', gap: 16, padding: 24 },
  picture: { width: 150, height: 146 },
  text: { textAlign: 'center' },
  days: { fontWeight: '700', color: colors.velmoraLinkBlue },
})
