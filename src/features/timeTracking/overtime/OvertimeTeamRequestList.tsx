/*
 * Lists the overtime claims on which the user decides, and opens one in full at a tap. All claims
 * are fetched together and filtered by status on the device, so choosing a filter sends no new
 * request for them. A row hands its claim on to the detail screen, which can draw it without
 * waiting.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { formatDuration } from '../../../ui/formatDuration'
import { Heading } from '../../../ui/Heading'
import { HorizontalFilterList } from '../../../ui/HorizontalFilterList'
import { Icons } from '../../../ui/Icons'
import { LoadedList } from '../../../ui/LoadedList'
import { generateStatus, RequestStatus, status } from '../../../ui/requestStatus'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { Touchable } from '../../../ui/Touchable'
import { secondsOf } from '../times'
import { fetchClaims, type OvertimeClaim } from './OvertimeClaim'
import { teamRequestScreen } from './teamRequestScreen'

/** Background and text of a claim's tag. */
const tagColors = new Map<number | undefined, { backgroundColor: string; color: string }>([
  [RequestStatus.rejected, { backgroundColor: colors.velmoraTagRed, color: colors.velmoraFontRed }],
  [RequestStatus.pending, { backgroundColor: colors.velmoraTagBlue, color: colors.velmoraFontBlue }],
  [RequestStatus.approved, { backgroundColor: colors.velmoraTagGreen, color: colors.velmoraTagFontGreen }],
  [RequestStatus.onHold, { backgroundColor: colors.velmoraTagYellow, color: colors.velmoraTagFontDarkYellow }],
  [RequestStatus.processed, { backgroundColor: colors.velmoraBorderDarkGrey, color: colors.velmoraTagFontGrey }],
])

/** The overtime claims on which the user decides. */
export default function OvertimeTeamRequestList() {
  const { call } = useCall()
  // The status to show; null stands for all claims.
  const [chosen, setChosen] = useState<number | null>(null)
  const claims = useLoad(() => fetchClaims(call))
  // A decision on the detail screen ends with `recordsChanged`, upon which the claims here are
  // loaded again.
  useRecordChanges(claims.reload)
  const filters = status()

  function choose(value: number | null) {
    // The event is named after the filter's label: "Pending" would give
    // `click_pending_ot_claims_time_tracking`. Rewording a label therefore renames its event,
    // except for null, which is logged as "all" whatever its label says.
    const label = filters.find((filter) => filter.value === value)?.label.toLowerCase()
    firebaseLogEvent(`click_${value === null ? 'all' : label}_ot_claims_time_tracking`)
    setChosen(value)
  }

  // Before any claims have arrived, `items` is undefined; an empty array means that none of the
  // loaded claims has the chosen status. `chosen` is compared with null, as a status of 0 would
  // otherwise count as no filter.
  return (
    <ScreenLayout headerText={t('timetracking.header')} firebase={teamRequestScreen}>
      <Heading textStyle={styles.heading}>{t('timetracking.overtime_claims')}</Heading>
      <HorizontalFilterList options={filters} selected={chosen} onSelect={choose} />
      <LoadedList
        load={claims}
        items={claims.data?.filter((claim) => chosen === null || claim.status === chosen)}
        keyOf={({ id }) => String(id)}
        renderItem={(claim) => <ClaimRow claim={claim} />}
      />
    </ScreenLayout>
  )
}

/**
 * A status that `tagColors` doesn't know gives undefined, which React Native skips in a style
 * array: the tag is drawn without colours of its own.
 */
function ClaimRow({ claim }: { claim: OvertimeClaim }) {
  // Not shown in the row itself, which gives only the overtime. It goes along to the detail
  // screen, whose `reads` names both parameters, and is shown there until the claim has been
  // loaded anew.
  const totalTime = formatDuration(secondsOf(claim.total_hour))
  return (
    <Touchable
      role="button"
      onPress={() => open('OvertimeClaimDetailContainer', { overtimeDetails: claim, totalTime })}
      style={styles.row}
    >
      <View style={styles.head}>
        <AppText textStyle={styles.name}>{claim.request_by}</AppText>
        <AppText textStyle={[styles.tag, tagColors.get(claim.status)]}>{generateStatus(claim.status)}</AppText>
      </View>
      <AppText textStyle={styles.date}>{convertApiDateTime(claim.start_date, 'DD/MM/YY')}</AppText>
      <View style={styles.hours}>
        <Icons name="clock" size={12} color={colors.velmoraFontGrey} />
        <AppText textStyle={styles.small}>{t('timetracking.ot_hours', { duration: claim.ot_hour })}</AppText>
      </View>
    </Touchable>
  )
}

/**
 * `row` aligns its children to the start, which keeps the date's background as narrow as its text.
 * `head` has to stretch against that, so that `name` can take the free width and push the tag to
 * the far edge.
 */
const styles = StyleSheet.create({
  heading: { padding: 20, fontSize: 16, fontWeight: '700' },
  row: {
    alignItems: 'flex-start',
    gap: 6,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  head: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1, fontWeight: '600' },
  date: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 12,
    backgroundColor: colors.velmoraBackgroundGrey,
  },
  hours: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { fontSize: 12, color: colors.velmoraTagFontGrey },
  tag: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4, overflow: 'hidden', fontSize: 12 },
})
