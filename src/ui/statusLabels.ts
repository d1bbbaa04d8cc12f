import { t, type TextKey } from '../texts/translator'

/** Tells a code's label, and null for a value that isn't one of the codes. */
export const labelsOf = (labels: [code: unknown, label: TextKey][]) => (code: unknown) => {
  const label = new Map(labels).get(code)
  return label ? t(label) : null
}

/** The state of an out-of-office delegation, which the server writes as text. */
export const oooStatus = labelsOf([
  ['0', 'common.pending'],
  ['1', 'common.accepted'],
  ['2', 'common.active'],
])

export const bumiputeraStatus = labelsOf([
  [0, 'common.no'],
  [1, 'common.yes'],
])

/** What follows the name of a leave of half a day, in English. */
export const timeType = (code: unknown): string => (code === 1 ? ' (AM)' : code === 2 ? ' (PM)' : '')
