import type { LeaveApplication } from '../apply/LeaveApplication'
import LeaveDaySelectionContainer from '../apply/LeaveDaySelectionContainer'

/** The calendar that leads to the earlier form. */
export default function EarlierLeaveDaySelectionContainer(application: LeaveApplication) {
  return <LeaveDaySelectionContainer {...application} form="LeaveSummaryContainer" />
}
