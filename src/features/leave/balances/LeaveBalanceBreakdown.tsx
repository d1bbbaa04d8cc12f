/*
 * Turns the sections of a balance into bordered boxes, each with a heading, groups of lines and
 * perhaps a summary. The exported component picks the sections, Section picks the colours and the
 * kind of row, and valueText writes the values of plain lines, unfolding rows and summaries. A row
 * with parts keeps for itself whether it is open, so that state lasts only as long as the row
 * stays mounted. The parts inside it skip valueText and show their values as they came.
 */
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

import { number } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { Heading } from '../../../ui/Heading'
import { Icons } from '../../../ui/Icons'
import { hasNativeDriver } from '../../../ui/hasNativeDriver'
import { Touchable } from '../../../ui/Touchable'
import { dayWord } from '../LeavePolicy'
import type { BalanceItem, BalanceLine, BalanceSection } from './LeaveBalance'

/**
 * A type without an entry, such as "limit", gets a black border and heading and no background
 * behind its summary.
 */
const sectionColors = new Map<string, string>([
  ['entitlement', colors.velmoraTavloGreen],
  ['deduction', colors.velmoraNoInternetRed],
  ['balance', colors.velmoraOrange],
])

/** Days with their unit; words stay as they are. */
function valueText({ value }: BalanceLine, isLimit = false): string {
  // The number serves only to detect days and to choose the word for them; the text shows the
  // value as it came. As a limit, "1" becomes "up to 1 Day", while "3 weeks" isn't a number and is
  // returned unchanged.
  const days = number(value)
  if (days === undefined) return value
  return `${isLimit ? `${t('leaves.leave_balance.up_to')} ` : ''}${value} ${dayWord(days)}`
}

interface Props {
  detailedBreakdown: BalanceSection[]
  /** Leaves what was taken as the only thing to see. */
  hideBalance: boolean
}

/** How a balance comes about: what there was, what was taken, what is left. */
export function LeaveBalanceBreakdown({ detailedBreakdown, hideBalance }: Props) {
  // The keys are positions, so an open row belongs to its place and not to its content. A caller
  // that swaps in another balance has to give this component a new key, or rows of the new balance
  // could start unfolded.
  return detailedBreakdown
    .filter(({ type }) => !hideBalance || type === 'deduction')
    .map((section, index) => <Section key={index} {...section} />)
}

function Section({ type, title, breakdown, summary }: BalanceSection) {
  // Kept apart from the colour below, because an undefined fill also decides that the summary has
  // no background.
  const fill = sectionColors.get(type)
  const color = fill ?? colors.velmoraBlack
  // White text is readable only on a filled summary; without a fill the text takes the black of
  // the border.
  const summaryText = [styles.summaryText, { color: fill ? colors.velmoraWhite : color }]
  return (
    <View style={[styles.section, { borderColor: color }]}>
      <Heading textStyle={[styles.heading, { color }]}>{title}</Heading>
      {breakdown.map((group, groupIndex) => (
        <View key={groupIndex} style={styles.group}>
          {group.map((item, index) =>
            item.breakdown.length > 0 ? (
              <BreakdownCollapsibleRow key={index} {...item} />
            ) : (
              <Line key={index} title={item.title} value={valueText(item, type === 'limit')} />
            ),
          )}
        </View>
      ))}
      {summary ? (
        <View style={[styles.line, styles.summary, { backgroundColor: fill }]}>
          <AppText textStyle={[styles.title, summaryText]}>{summary.title}</AppText>
          <AppText textStyle={summaryText}>{valueText(summary)}</AppText>
        </View>
      ) : null}
    </View>
  )
}

/**
 * Adds no unit of its own: a part with the value "1.50" reads just that, under a row that says
 * "1.5 Days".
 */
const Line = ({ title, value }: BalanceLine) => (
  <View style={styles.line}>
    <AppText textStyle={styles.title}>{title}</AppText>
    <AppText textStyle={styles.value}>{value}</AppText>
  </View>
)

/** An item that unfolds what its days are made up of. */
function BreakdownCollapsibleRow({ breakdown, ...line }: BalanceItem) {
  const [isOpen, setIsOpen] = useState(false)
  // The initializer runs once, so the same animated value survives each render; a new one would
  // throw the arrow back to its start.
  const [turn] = useState(() => new Animated.Value(0))
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] })

  function toggle() {
    // Here isOpen still holds the state before the tap, so an open row turns towards 0 and a
    // closed one towards 1. The arrow takes 200 ms, but the details appear or go with the next
    // render.
    Animated.timing(turn, { toValue: isOpen ? 0 : 1, duration: 200, useNativeDriver: hasNativeDriver }).start()
    setIsOpen(!isOpen)
  }

  return (
    <View>
      <Touchable role="button" aria-expanded={isOpen} onPress={toggle} style={[styles.line, styles.toggle]}>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icons name="arrow-right" size={12} color={colors.velmoraTextGrey} />
        </Animated.View>
        <AppText textStyle={styles.title}>{line.title}</AppText>
        <AppText textStyle={styles.value}>{valueText(line)}</AppText>
      </Touchable>
      {isOpen ? (
        <View style={styles.details}>
          {breakdown.map((part, index) => (
            <Line key={index} {...part} />
          ))}
        </View>
      ) : null}
    </View>
  )
}

/**
 * The section hides its overflow so that the coloured summary at the bottom follows the rounded
 * corners.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 16, borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  heading: { paddingTop: 14, paddingHorizontal: 16, paddingBottom: 10, fontWeight: '700' },
  group: { paddingBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6, paddingHorizontal: 16 },
  toggle: { minHeight: 44 },
  title: { flex: 1, fontSize: 14 },
  value: { maxWidth: '50%', fontSize: 14, fontWeight: '500', textAlign: 'right' },
  details: { paddingLeft: 24 },
  summary: { minHeight: 44 },
  summaryText: { fontSize: 14, fontWeight: '700' },
})
