import { lazily } from '../../../ui/lazily'
import { nextEnd } from '../apply/nextRange'
import { earlierApplication, type EarlierApplication } from './earlierApplication'

const LeaveDaySelectionContainer = lazily(() => import('../apply/LeaveDaySelectionContainer'))

/** The earlier calendar, on which the first and the last day are tapped one after the other. */
export default function LeaveTypeContainer(application: EarlierApplication) {
  return (
    <LeaveDaySelectionContainer {...earlierApplication(application)} chooseDay={nextEnd} form="LeaveSummaryContainer" />
  )
}
