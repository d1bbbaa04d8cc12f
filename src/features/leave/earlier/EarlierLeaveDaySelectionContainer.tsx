/*
 * Brings whatever the caller passes into the current shape with earlierApplication, then shows the
 * shared calendar with LeaveSummaryContainer named as its form.
 */
import { lazily } from '../../../ui/lazily'
import { earlierApplication, type EarlierApplication } from './earlierApplication'

const LeaveDaySelectionContainer = lazily(() => import('../apply/LeaveDaySelectionContainer'))

/** The calendar that leads to the earlier form. */
export default function EarlierLeaveDaySelectionContainer(application: EarlierApplication) {
  return <LeaveDaySelectionContainer {...earlierApplication(application)} form="LeaveSummaryContainer" />
}
