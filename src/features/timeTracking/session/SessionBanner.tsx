import dayjs, { type Dayjs } from 'dayjs'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { todaysDate, writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { formatDuration } from '../../../ui/formatDuration'

interface Props {
  /** Missing where the server doesn't say it. */
  team?: string
  isOnBreak: boolean
  clockedInAt?: Dayjs
}

/** Says what day it is, for which team the session is, whether the user works or rests, and for how long it has been running. */
export function SessionBanner({ team, isOnBreak, clockedInAt }: Props) {
  return (
    <View style={[styles.banner, { backgroundColor: isOnBreak ? colors.velmoraFontBlue : colors.velmoraOrange }]}>
      <AppText textStyle={styles.day}>{writeInWords(todaysDate(), 'ddd • D MMM YYYY').toUpperCase()}</AppText>
      <AppText textStyle={styles.text}>{t(isOnBreak ? 'timetracking.on_break' : 'timetracking.on_shift')}</AppText>
      {team ? <AppText textStyle={styles.team}>{team}</AppText> : null}
      <Timer since={clockedInAt} />
    </View>
  )
}

/** A phone that slept wakes to the right time. */
function Timer({ since }: { since?: Dayjs }) {
  const [now, setNow] = useState(dayjs)
  useEffect(() => {
    const ticking = setInterval(() => setNow(dayjs()), 1000)
    return () => clearInterval(ticking)
  }, [])
  const seconds = Math.max(0, now.diff(since, 'second'))
  return (
    <View style={styles.timer}>
      <AppText role="timer" textStyle={styles.time}>
        {formatDuration(seconds)}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 8, padding: 20 },
  day: { fontSize: 14, fontWeight: '600', color: colors.velmoraWhite },
  text: { fontSize: 18, fontWeight: '700', textAlign: 'center', color: colors.velmoraWhite },
  team: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: colors.velmoraWhite },
  timer: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 8, backgroundColor: colors.velmoraWhite },
  time: { fontSize: 22, fontWeight: '700', fontVariant: ['tabular-nums'] },
})
