/*
 * Renders one day of the history as a bordered card: a header with the date and the day's total,
 * then a pressable row for each session. It keeps no state. The day comes in as props, and a press
 * hands the session to rowOnPress, so the parent decides what opens. Durations are texts such as
 * "08:30:00" that pass through secondsOf before formatDuration writes them. The total is the day's
 * own duration, not a sum of the rows.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { todaysDate, writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { formatDuration } from '../../../ui/formatDuration'
import { Heading } from '../../../ui/Heading'
import { Icons } from '../../../ui/Icons'
import { Touchable } from '../../../ui/Touchable'
import { secondsOf } from '../times'
import type { TimesheetDay, TimesheetSession } from './TimesheetDay'

function kindOf({ is_manual, is_qr_code }: TimesheetSession): string {
  // Asked first, so a session that carries both flags is labelled as manual.
  if (is_manual) return t('timetracking.manual_clock_in_type')
  // With neither flag set, the session counts as an automatic one.
  return t(is_qr_code ? 'timetracking.qr_clock_in_type' : 'timetracking.auto_clock_in')
}

/**
 * Extends the day itself, so that a list can spread a TimesheetDay straight into the card.
 */
interface Props extends TimesheetDay {
  rowOnPress: (session: TimesheetSession) => void
}

/** A day of the history with its total and its sessions. */
export function ClockInDayCard({ date, duration, clock_in_list, rowOnPress }: Props) {
  // The date is compared with today as text, so both must be written in the same format. An empty
  // project name leaves out its whole chip, not just the words.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Heading level={3} textStyle={styles.day}>
          {date === todaysDate() ? t('common.today') : writeInWords(date, 'ddd, DD/MM/YYYY')}
        </Heading>
        <AppText textStyle={styles.total}>{`${t('common.total')} : ${formatDuration(secondsOf(duration))}`}</AppText>
      </View>
      {clock_in_list.map((session) => (
        <Touchable key={session.id} role="button" onPress={() => rowOnPress(session)} style={styles.session}>
          <AppText textStyle={styles.kind}>{kindOf(session)}</AppText>
          <View style={styles.facts}>
            {session.company_project_name ? (
              <AppText numberOfLines={1} textStyle={styles.project}>
                {session.company_project_name}
              </AppText>
            ) : null}
            <AppText textStyle={styles.length}>{formatDuration(secondsOf(session.duration))}</AppText>
          </View>
          <Icons name="arrow-right" size={14} color={colors.velmoraFontGrey} />
        </Touchable>
      ))}
    </View>
  )
}

/**
 * The kind takes the free width while the facts stop at 60%, so a long project name is cut to one
 * line instead of squeezing out the label.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 16,
    marginHorizontal: 20,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBorderGrey,
  },
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, padding: 12 },
  day: { fontSize: 14, fontWeight: '700' },
  total: { fontSize: 14, color: colors.velmoraTagFontGrey },
  session: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderTopWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  kind: { flex: 1, fontSize: 14 },
  facts: { maxWidth: '60%', alignItems: 'flex-end', gap: 4 },
  project: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 12,
    color: colors.velmoraTagFontGrey,
    backgroundColor: colors.velmoraBackgroundGrey,
  },
  length: { fontSize: 14, fontVariant: ['tabular-nums'] },
})
