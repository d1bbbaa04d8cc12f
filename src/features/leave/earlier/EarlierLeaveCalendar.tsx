import { t } from '../../../texts/translator'
import { lazily } from '../../../ui/lazily'
import { nextEnd } from '../apply/nextRange'
import { earlierApplication, type EarlierApplication } from './earlierApplication'

const LeaveDaySelectionContainer = lazily(() => import('../apply/LeaveDaySelectionContainer'))

/** The earlier calendar, on which the first and the last day are tapped one after the other. */
export default function EarlierLeaveCalendar(opened: EarlierApplication) {
  const application = earlierApplication(opened)
  const isCredit = application.selected_leave_type.is_replacement_policy
  return (
    <LeaveDaySelectionContainer
      {...application}
      chooseDay={nextEnd}
      form="LeaveSummaryContainer"
      instructions={
        isCredit
          ? t('leaves.apply_leave.replacementCredit', { leaveType: t('leaves.apply_leave.replacement') })
          : undefined
      }
    />
  )
}
