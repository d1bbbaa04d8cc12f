import { colors } from '../ui/colors'
import type { Glyph } from '../ui/glyphs'
import { RequestStatus } from '../ui/requestStatus'

const { velmoraFontBlue: blue, velmoraBorderDarkGrey: grey, velmoraWhite: white, velmoraFontRed: red } = colors

/** What stands to the left of a row of the route: a disc with a dot, and the line that joins it to its neighbours. */
export interface Marker {
  lineAbove?: string
  circle: string
  dot: string
  lineBelow?: string
}

interface Route<Step> {
  steps: { step: Step; marker: Marker; labelColor: string }[]
  last: Marker & { badge: string; icon?: Glyph }
}

type Decision = { approval_status?: number }

const { pending, approved, rejected, onHold, processed, withdrawn } = RequestStatus
const isDecided = (step?: Decision) => step !== undefined && step.approval_status !== pending
const firstPending = (steps: Decision[]) => steps.findIndex((step) => step.approval_status === pending)

const awaited = { circle: blue, dot: white }
const solid = (color: string) => ({ circle: color, dot: color })

const badges = new Map<number | undefined, string>([
  [approved, colors.velmoraTavloGreen],
  [rejected, colors.velmoraButtonRed],
  [onHold, colors.velmoraButtonRed],
  [processed, colors.velmoraOrange],
])

const icons = new Map<number | undefined, Glyph>([
  [withdrawn, 'withdrawn'],
  [rejected, 'cancel'],
  [pending, 'pending'],
  [approved, 'tick'],
  [onHold, 'break'],
  [processed, 'processed'],
])

/** What has become of a request. */
export interface RequestOutcome {
  status?: number
  /** Whether the last approver has decided, where the status doesn't tell. */
  isReached?: boolean
  isRejectedByAdmin?: boolean
}

/**
 * The markers of a request's timeline. While a cancellation is under way no step is marked as awaited here, since
 * that step is in the timeline of the cancellation.
 */
export function approvalMarkers<Step extends Decision>(
  steps: Step[],
  outcome: RequestOutcome,
  cancellation?: Decision[],
): Route<Step> {
  const { status, isReached = status !== pending } = outcome
  const isNearEnd = [steps, cancellation ?? []].some((route) => isDecided(route.at(-2)))
  const awaitedStep = cancellation ? -1 : firstPending(steps)
  return {
    steps: steps.map((step, index) => {
      const color = isDecided(step) ? blue : grey
      return {
        step,
        marker: {
          lineAbove: index === 0 || isNearEnd ? blue : grey,
          ...(index === awaitedStep ? awaited : solid(color)),
          lineBelow: color,
        },
        labelColor: !isDecided(step) ? colors.velmoraFontGrey : step.approval_status === rejected ? red : blue,
      }
    }),
    last: {
      lineAbove: status === pending ? grey : blue,
      ...(isReached ? awaited : solid(grey)),
      badge: badges.get(status) ?? blue,
      icon: icons.get(status),
    },
  }
}

/** The markers of the timeline of a cancellation. */
export function cancellationMarkers<Step extends Decision>(steps: Step[], { status }: RequestOutcome): Route<Step> {
  const awaitedStep = firstPending(steps)
  const isGranted = status === approved
  const colorOf = new Map<number | undefined, string>([
    [approved, blue],
    [rejected, red],
  ])
  return {
    steps: steps.map((step, index) => {
      const color = colorOf.get(step.approval_status) ?? grey
      return {
        step,
        marker: {
          lineAbove: awaitedStep !== -1 && index > awaitedStep ? grey : blue,
          ...(index === awaitedStep ? awaited : solid(color)),
          lineBelow: color,
        },
        labelColor: isDecided(step) ? color : colors.velmoraFontGrey,
      }
    }),
    last: {
      lineAbove: isGranted ? blue : grey,
      circle: isGranted ? blue : grey,
      dot: white,
      badge: isGranted ? colors.velmoraTavloGreen : blue,
      icon: isGranted ? 'tick' : 'pending',
    },
  }
}
