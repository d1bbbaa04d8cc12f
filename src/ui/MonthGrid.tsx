import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { announce } from '../platform/announce'
import { type TextKey, t } from '../texts/translator'
import { AppText } from './AppText'
import { datesBetween, todaysDate, writeInWords } from './calendarDates'
import { colors } from './colors'
import { Heading } from './Heading'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

export interface DayMark {
  /** Colours of the dots below the number. */
  dots?: string[]
  /** Belongs to the orange band of chosen days, which begins and ends in a circle; a single day is both. */
  band?: { isFirst: boolean; isLast: boolean }
  isDisabled?: boolean
  /** What the colours say, for those who can't see them: "Labour Day". */
  label?: string
}

interface Props {
  /** The month to show: "2024-03". The arrows only ask for another one through `onMonthChange`. */
  month: string
  onMonthChange: (month: string) => void
  /** The first and the last day that can be chosen, as all days "2024-03-01". */
  earliest: string
  latest: string
  /** Every day that shows is asked for its mark. */
  markOf: (date: string) => DayMark | undefined
  onPressDay: (date: string) => void
  arrowColor?: string
}

const WEEKDAYS: TextKey[] = ['week.mon', 'week.tue', 'week.wed', 'week.thu', 'week.fri', 'week.sat', 'week.sun']

const nameOf = (month: string) => writeInWords(`${month}-01`, 'MMMM YYYY')

/** One month as a grid of days, its weeks from Monday on. */
export function MonthGrid({ month, onMonthChange, earliest, latest, markOf, onPressDay, arrowColor }: Props) {
  const [today] = useState(todaysDate)
  const first = dayjs(`${month}-01`)
  const daysBefore = (first.day() + 6) % 7
  const dates = datesBetween(`${month}-01`, `${month}-${first.daysInMonth()}`)

  function turn(step: 1 | -1) {
    const next = first.add(step, 'month').format('YYYY-MM')
    onMonthChange(next)
    announce(nameOf(next))
  }

  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Arrow isBack color={arrowColor} disabled={month <= earliest.slice(0, 7)} onPress={() => turn(-1)} />
        <Heading textStyle={styles.title}>{nameOf(month)}</Heading>
        <Arrow color={arrowColor} disabled={month >= latest.slice(0, 7)} onPress={() => turn(1)} />
      </View>
      <View style={styles.days}>
        {WEEKDAYS.map((key) => (
          <AppText key={key} aria-hidden textStyle={[styles.cell, styles.weekday]}>
            {t(key)}
          </AppText>
        ))}
        {Array.from({ length: daysBefore }, (_, index) => (
          <View key={index} style={styles.cell} />
        ))}
        {dates.map((date) => (
          <Day
            key={date}
            date={date}
            isToday={date === today}
            isOutside={date < earliest || date > latest}
            mark={markOf(date)}
            onPress={() => onPressDay(date)}
          />
        ))}
      </View>
    </View>
  )
}

interface ArrowProps {
  isBack?: boolean
  color?: string
  disabled: boolean
  onPress: () => void
}

function Arrow({ isBack, color = colors.velmoraTextGrey, disabled, onPress }: ArrowProps) {
  return (
    <Touchable
      role="button"
      aria-label={t(isBack ? 'accessibility.previous_month' : 'accessibility.next_month')}
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, disabled && styles.faint]}
    >
      <Icons name="arrow-right" size={16} color={color} style={isBack && styles.turned} />
    </Touchable>
  )
}

interface DayProps {
  date: string
  isToday: boolean
  isOutside: boolean
  mark?: DayMark
  onPress: () => void
}

function Day({ date, isToday, isOutside, mark = {}, onPress }: DayProps) {
  const { dots = [], band, label } = mark
  const isDisabled = isOutside || mark.isDisabled
  const ownColor = isDisabled ? DISABLED : isToday ? colors.velmoraOrange : colors.velmoraTextGrey
  return (
    <Touchable
      role="button"
      aria-label={[writeInWords(date, 'dddd D MMMM YYYY'), label].filter(Boolean).join(', ')}
      aria-selected={band ? true : undefined}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.cell}
    >
      {band ? <View style={[styles.band, band.isFirst && styles.first, band.isLast && styles.last]} /> : null}
      <View style={[styles.day, (band?.isFirst || band?.isLast) && styles.end]}>
        <AppText textStyle={[styles.number, { color: band ? colors.velmoraWhite : ownColor }]}>
          {Number(date.slice(8))}
        </AppText>
        <View style={styles.dots}>
          {dots.map((color, index) => (
            <View key={index} style={[styles.dot, { backgroundColor: color }]} />
          ))}
        </View>
      </View>
    </Touchable>
  )
}

const DISABLED = '#D2D2D2'
const CELL = 44
const DAY = 38

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: 8, paddingBottom: 8, backgroundColor: colors.velmoraWhite },
  header: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.3 },
  turned: { transform: [{ rotate: '180deg' }] },
  title: { flex: 1, fontSize: 14, fontWeight: '600', textAlign: 'center' },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  // A little under a seventh, or rounding may push Sunday into the next row.
  cell: { width: '14.28%', minHeight: CELL },
  weekday: { minHeight: 28, lineHeight: 28, fontSize: 12, textAlign: 'center', color: colors.velmoraTagFontGrey },
  // Runs from edge to edge, but for the ends: there it begins or ends below the circle.
  band: {
    position: 'absolute',
    top: (CELL - DAY) / 2,
    left: 0,
    right: 0,
    height: DAY,
    backgroundColor: colors.velmoraOrange,
  },
  first: { left: '50%' },
  last: { right: '50%' },
  day: {
    width: DAY,
    height: DAY,
    marginVertical: (CELL - DAY) / 2,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  end: { borderRadius: DAY / 2, backgroundColor: colors.velmoraOrange },
  number: { fontSize: 14, fontWeight: '500' },
  dots: { position: 'absolute', bottom: 4, flexDirection: 'row', gap: 3 },
  dot: { width: 5, height: 5, borderRadius: 3 },
})
