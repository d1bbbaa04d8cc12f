/*
 * Draws the timeline of a request or of its cancellation: a row for who added it, one for each
 * step, and one for how it stands. The two exported components differ in the function that turns
 * steps and outcome into colours, and both hand the result to `Route`. `Route` lays out the rows
 * and leaves the line with its circles to `Row`. Nothing here keeps state, so the same props give
 * the same timeline.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { convertApiDateTime } from '../ui/convertApiDateTime'
import { Icons } from '../ui/Icons'
import { generateStatus } from '../ui/requestStatus'
import { approvalMarkers, cancellationMarkers, type Marker, type RequestOutcome } from './routeMarkers'

/** An approver of a request, with the decision. */
export interface ApprovalStep {
  user_name: string
  approval_status?: number
  /** Who decided in the approver's place. */
  on_behalf_by: string
  /**
   * Has to be a string, if only a blank one: `Route` calls `trim` on it, as on `on_behalf_by`, and
   * leaves the paragraph out when nothing remains.
   */
  remarks: string
  company_position_name: string
  companyName: string
  /** As the server writes it. */
  created_at: string
}

export interface RouteProps {
  /** The requester; the user when there is no name. */
  employee_name?: string
  /** Says what was added. */
  added_request: string
  created_at?: string
  /** Who submitted it in the requester's place, and the words before that name. */
  submittedOnBehalf?: string
  /**
   * Drawn only together with `submittedOnBehalf`. The translated words step in when this is
   * undefined, but not when it is an empty string.
   */
  submitted_by?: string
  steps: ApprovalStep[]
  /**
   * In the last row `isRejectedByAdmin` comes before `status`: when it is set, the status isn't
   * put into words.
   */
  outcome: RequestOutcome
}

/** The timeline of a request: who added it, what each approver decided, how it stands. */
export function ApprovalRoute({ steps, cancellation, ...route }: RouteProps & { cancellation?: ApprovalStep[] }) {
  // `steps` is taken out of the props because `Route` draws the steps that come back within the
  // markers, each paired with its colours.
  return <Route {...route} markers={approvalMarkers(steps, route.outcome, cancellation)} />
}

/** The timeline of the cancellation of an approved request. */
export function CancellationRoute({ steps, ...route }: RouteProps) {
  return <Route {...route} markers={cancellationMarkers(steps, route.outcome)} />
}

interface DrawnProps extends Omit<RouteProps, 'steps'> {
  /**
   * Taken from `approvalMarkers`, so what `cancellationMarkers` returns has to fit the same shape.
   */
  markers: ReturnType<typeof approvalMarkers<ApprovalStep>>
}

function Route({ markers, outcome, submitted_by, ...first }: DrawnProps) {
  const { steps, last } = markers
  // Without steps the whole timeline is left out, the requester's row and the outcome included.
  if (steps.length === 0) return null
  return (
    <View style={styles.route}>
      <Row circle={colors.velmoraFontBlue} dot={colors.velmoraFontBlue} lineBelow={colors.velmoraFontBlue}>
        <AppText textStyle={styles.name}>{first.employee_name || t('common.you')}</AppText>
        <Line left={first.added_request} right={convertApiDateTime(first.created_at)} />
        {first.submittedOnBehalf ? (
          <AppText textStyle={styles.text}>
            {submitted_by ?? t('leaves.approval_routing.submitted_by')}
            <AppText textStyle={styles.onBehalf}>{first.submittedOnBehalf}</AppText>
          </AppText>
        ) : null}
      </Row>
      {steps.map(({ step, marker, labelColor }, index) => {
        // Used twice: at the right of the name, and before " by " where somebody decided in the
        // approver's place.
        const label = generateStatus(step.approval_status)
        // A step carries no id, so its position is the key; that suffices because the rows hold no
        // state. Remarks are justified from 101 characters on, while 100 still keep the usual
        // alignment.
        return (
          <Row key={index} {...marker}>
            <View style={styles.line}>
              <AppText textStyle={[styles.name, styles.left]}>{step.user_name}</AppText>
              <AppText textStyle={[styles.small, { color: labelColor }]}>{label}</AppText>
            </View>
            <Line left={step.company_position_name} right={convertApiDateTime(step.created_at)} />
            {step.companyName ? <AppText textStyle={styles.text}>{step.companyName}</AppText> : null}
            {step.on_behalf_by.trim() ? (
              <AppText textStyle={styles.text}>
                {`${label} by `}
                <AppText textStyle={styles.onBehalf}>{step.on_behalf_by}</AppText>
              </AppText>
            ) : null}
            {step.remarks.trim() ? (
              <AppText textStyle={[styles.remarks, step.remarks.length > 100 && styles.long]}>
                {`${t('common.remarks')}: ${step.remarks}`}
              </AppText>
            ) : null}
          </Row>
        )
      })}
      <Row lineAbove={last.lineAbove} circle={last.circle} dot={last.dot} isLast>
        <View style={styles.outcome}>
          <View style={[styles.badge, { backgroundColor: last.badge }]}>
            {last.icon ? <Icons name={last.icon} size={18} color={colors.velmoraWhite} /> : null}
          </View>
          <AppText textStyle={[styles.name, styles.left]}>
            {t('leaves.approval_routing.request_status', {
              request_status: outcome.isRejectedByAdmin
                ? t('leaves.approval_routing.admin_reject')
                : (generateStatus(outcome.status) ?? ''),
            })}
          </AppText>
        </View>
      </Row>
    </View>
  )
}

/**
 * One event with its piece of the vertical line. A colour that isn't given leaves its part
 * undrawn, but the part still takes its room, so the circle sits equally far down in each row. The
 * first row passes no `lineAbove` and the last no `lineBelow`, which ends the line at their
 * circles.
 */
function Row({
  lineAbove,
  circle,
  dot,
  lineBelow,
  isLast,
  children,
}: Marker & { isLast?: boolean; children: ReactNode }) {
  // The marker column stretches to the height of the event, and `below` fills what the circle
  // leaves of it. The vertical padding has to stay on `event`: on the row it would tear gaps into
  // the line between two circles.
  return (
    <View style={styles.row}>
      <View style={styles.marker}>
        <View style={[styles.above, { backgroundColor: lineAbove }]} />
        <View style={[styles.circle, { backgroundColor: circle }]}>
          <View style={[styles.dot, { backgroundColor: dot }]} />
        </View>
        <View style={[styles.below, { backgroundColor: lineBelow }]} />
      </View>
      <View style={[styles.event, !isLast && styles.border]}>{children}</View>
    </View>
  )
}

/**
 * The left text takes all the width that the date leaves. Even without a text it is drawn, which
 * keeps the date at the right edge.
 */
const Line = ({ left, right }: { left?: string; right: string }) => (
  <View style={styles.line}>
    <AppText textStyle={[styles.text, styles.left]}>{left}</AppText>
    <AppText textStyle={styles.date}>{right}</AppText>
  </View>
)

/**
 * Circles need a radius of half their width: 16 and 8, 8 and 4, 40 and 20. The dot of 8 in the
 * circle of 16 leaves a ring of 4 around it.
 */
const styles = StyleSheet.create({
  route: { paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 12 },
  marker: { width: 16, alignItems: 'center' },
  above: { width: 2, height: 20 },
  circle: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  below: { flex: 1, width: 2 },
  event: { flex: 1, minWidth: 0, gap: 4, paddingVertical: 18 },
  border: { borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  left: { flex: 1 },
  name: { fontSize: 14, fontWeight: '700', color: colors.velmoraTextGrey },
  text: { fontSize: 12, color: colors.velmoraTextGrey },
  date: { fontSize: 12, color: colors.velmoraFontGrey },
  small: { fontSize: 10, fontWeight: '500' },
  remarks: { fontSize: 12, fontWeight: '500' },
  long: { textAlign: 'justify' },
  onBehalf: { fontSize: 12, color: colors.velmoraLinkBlue },
  outcome: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
})
