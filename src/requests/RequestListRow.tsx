/*
 * Draws one request as a pressable row, from values that the list has already put into words. An
 * optional value that is missing takes its line or mark away with it, so lists with different
 * details can share the row. The status drives the look: it greys all but pending rows and picks
 * the colour behind the status text. The row keeps no state of its own; in bulk mode it becomes a
 * checkbox whose tick and press handler come from the parent.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { Icons } from '../ui/Icons'
import { generateStatus, RequestStatus } from '../ui/requestStatus'
import { TimeAgo } from '../ui/TimeAgo'
import { Touchable } from '../ui/Touchable'
import { DayPartMark } from './DayPartMark'

/** What a list says of one of its requests. */
export interface RequestSummaryLine {
  /** Who asks, on the lists of a team; elsewhere what is asked for. */
  heading: string
  /**
   * Is split before an opening bracket that follows a space: 'Annual Leave (AL)' becomes 'Annual
   * Leave' and '(AL)'. The pieces also serve as React keys, so they should differ within one row.
   */
  subHeading: string
  /** Names the requester's manager, on the lists of all teams. */
  managerName?: string
  travel_location?: string
  /** Warns that the request came after its deadline. */
  displayIcon?: boolean
  /** The first day or the amount, and the last day. */
  leftValue?: string
  /**
   * Gets ' - ' put before it, so it is meant to follow leftValue; alone it would show the dash
   * with nothing in front.
   */
  rightValue?: string
  /** Which parts of its days a leave takes. */
  amShift?: boolean
  pmShift?: boolean
  /**
   * Each of the three flags adds a mark of its own. Nothing here keeps this one from standing
   * beside the others, so that is left to the caller.
   */
  fullShift?: boolean
  /** Whose decision is awaited. */
  approvalPending?: { name: string }
  /**
   * Without it the row is greyed like a decided one, and the status has no coloured background.
   */
  request_status?: number
  /** When it was submitted, as the server writes it. */
  timeStamp?: string
  /** What happened then, if it isn't that. */
  timeText?: string
}

interface Props extends RequestSummaryLine {
  /** Adds a circle that is ticked when the row is selected. */
  bulkApproveEnabled?: boolean
  isSelected?: boolean
  /**
   * Runs in both modes; what a press means is up to the parent.
   */
  rowOnPress: () => void
}

/**
 * The key is unknown so that a status that is undefined or has no entry can be looked up too. Such
 * a status yields undefined, and the row then falls back to bareStatus.
 */
const statusColors = new Map<unknown, string>([
  [RequestStatus.rejected, colors.vemloraStatusReject],
  [RequestStatus.pending, colors.vemloraStatusPending],
  [RequestStatus.approved, colors.vemloraStatusApproved],
  [RequestStatus.onHold, colors.vemloraStatusOnHold],
  [RequestStatus.processed, colors.vemloraStatusProcessed],
])

/** A request in a list. All but the pending ones are greyed. */
export function RequestListRow(props: Props) {
  const { request_status, approvalPending, bulkApproveEnabled, isSelected } = props
  const isPending = request_status === RequestStatus.pending
  // Comes last in the style arrays that use it, so that its colour wins over others, such as the
  // blue of the manager's name. Null leaves the colours as they are.
  const grey = isPending ? null : styles.greyText
  // '3 Mar' and '5 Mar' give '3 Mar - 5 Mar'; '3 Mar' alone stays as it is. With neither, the
  // result is empty and no dates are drawn.
  const dates = [props.leftValue, props.rightValue && ` - ${props.rightValue}`].filter(Boolean).join('')
  // The order here is the order on screen: am and pm both set give two marks. The part number is
  // handed to DayPartMark and serves as the key.
  const parts = [
    { part: 1, isTaken: props.amShift, label: t('common.am') },
    { part: 2, isTaken: props.pmShift, label: t('common.pm') },
    { part: 0, isTaken: props.fullShift, label: t('common.full') },
  ].filter(({ isTaken }) => isTaken)
  const statusColor = statusColors.get(request_status)

  // With a place and dates, a late request shows its mark on both lines. The first line is drawn
  // for displayIcon even without a place, and its mark is the one with a label, so the label is
  // there whenever the unlabelled mark is.
  return (
    <Touchable
      role={bulkApproveEnabled ? 'checkbox' : 'button'}
      aria-checked={bulkApproveEnabled ? isSelected : undefined}
      onPress={props.rowOnPress}
      style={[styles.row, !isPending && styles.greyRow]}
    >
      {bulkApproveEnabled ? (
        <View style={[styles.tick, isSelected && styles.ticked]}>
          <Icons name="tick" size={14} color={colors.velmoraWhite} />
        </View>
      ) : null}
      <View style={styles.main}>
        <AppText textStyle={[styles.heading, grey]}>{props.heading}</AppText>
        {props.managerName ? <AppText textStyle={[styles.manager, grey]}>{props.managerName}</AppText> : null}
        <View style={styles.subHeadings}>
          {/* A code in brackets that doesn't fit moves to the next line in one piece. */}
          {props.subHeading.split(/ (?=\()/).map((part) => (
            <AppText key={part} textStyle={[styles.subHeading, grey]}>
              {part}
            </AppText>
          ))}
        </View>
        {props.travel_location || props.displayIcon ? (
          <View style={styles.line}>
            {props.travel_location ? (
              <Chip>
                <AppText numberOfLines={2} textStyle={[styles.chipText, styles.bold, grey]}>
                  {props.travel_location}
                </AppText>
              </Chip>
            ) : null}
            {props.displayIcon ? <LateMark label={t('expense.expense_summary.request_due')} /> : null}
          </View>
        ) : null}
        {dates || parts.length > 0 ? (
          <View style={styles.line}>
            <Chip>
              {dates ? (
                <AppText numberOfLines={2} textStyle={[styles.chipText, grey]}>
                  {dates}
                </AppText>
              ) : null}
              {parts.map(({ part, label }) => (
                <DayPartMark key={part} part={part} label={label} />
              ))}
            </Chip>
            {props.displayIcon ? <LateMark /> : null}
          </View>
        ) : null}
        {approvalPending?.name ? (
          <View style={styles.awaited}>
            <Icons name="icon-information-line1" size={12} color={colors.velmoraFontBlue} />
            <AppText textStyle={styles.awaitedText}>{`Pending ${approvalPending.name}'s Approval`}</AppText>
          </View>
        ) : null}
      </View>
      <View style={styles.side}>
        <AppText textStyle={[styles.status, statusColor ? { backgroundColor: statusColor } : styles.bareStatus]}>
          {generateStatus(request_status)}
        </AppText>
        <View>
          <AppText textStyle={[styles.submitted, grey]}>{props.timeText ?? t('common.submitted')}</AppText>
          {props.timeStamp ? <TimeAgo time={props.timeStamp} textStyle={[styles.submitted, grey]} /> : null}
        </View>
      </View>
    </Touchable>
  )
}

const Chip = ({ children }: { children: ReactNode }) => <View style={styles.chip}>{children}</View>

/** Stands in two places of a row. A screen reader says it once. */
function LateMark({ label }: { label?: string }) {
  return (
    <View role={label ? 'img' : undefined} aria-label={label} style={styles.late}>
      <Icons name="exclamation-mark" size={10} color={colors.velmoraWhite} />
    </View>
  )
}

/**
 * bareStatus follows status in the row's style array: it takes the side padding away and swaps the
 * white text for grey, as white needs a coloured background to be readable.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderBottomWidth: 2,
    borderColor: colors.velmoraBorderGrey,
  },
  greyRow: { backgroundColor: colors.velmoraLighterGrey },
  greyText: { color: colors.velmoraFontGrey },
  tick: {
    width: 30,
    height: 30,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    borderWidth: 1,
    borderColor: colors.velmoraTextGrey,
  },
  ticked: { borderWidth: 0, backgroundColor: colors.velmoraFontBlue },
  main: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 4 },
  heading: { fontSize: 14, fontWeight: '600' },
  manager: { fontSize: 10, color: colors.velmoraFontBlue },
  subHeadings: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  subHeading: { fontSize: 12, fontWeight: '600', color: colors.velmoraTextGrey },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.velmoraBackgroundGrey,
  },
  chipText: { flexShrink: 1, fontSize: 12 },
  bold: { fontWeight: '700' },
  late: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: colors.velmoraFontRed,
  },
  awaited: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.velmoraTagBlue,
  },
  awaitedText: { flexShrink: 1, fontSize: 10, fontWeight: '500', color: colors.velmoraFontBlue },
  // Wide enough for "Menunggu Permohonan" in one line.
  side: { maxWidth: '40%', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  status: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.velmoraWhite,
  },
  bareStatus: { paddingHorizontal: 0, color: colors.velmoraFontGrey },
  submitted: { fontSize: 10, textAlign: 'right', color: colors.velmoraTextGrey },
})
