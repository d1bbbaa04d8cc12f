/*
 * A form for days, type and format that asks for a report on time tracking, leave or expenses. The
 * props settle the module and whose requests it covers, and from these follow the choices on
 * offer. The button runs generate, which checks the form, lets send choose the call and its
 * parameters, and tells the user the outcome. The scene closes only after a good reply; after a
 * fault or a failure the input stays in the component's state for another try.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { expensesActionExecute } from '../../actions/expenses'
import { leaveActionExecute } from '../../actions/leave'
import { timeTrackingActionExecute } from '../../actions/timeTracking'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { isTappingOn } from '../../platform/taps'
import { t } from '../../texts/translator'
import { AlertText } from '../../ui/AlertText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { todaysDate } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { convertApiDateTime } from '../../ui/convertApiDateTime'
import { notify, notifyFailure } from '../../ui/dialogs'
import type { Option } from '../../ui/OptionSheet'
import { OutlinedDatePicker } from '../../ui/OutlinedDatePicker'
import { OutlinedDropdown } from '../../ui/OutlinedDropdown'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { validateRequeryDate } from './validateRequeryDate'

/** Of the user's own requests; any other number asks for those of the team. */
const OWN = 1

/** Where neither module is named, the report is about time tracking. */
interface Props {
  isLeaves?: boolean
  isExpense?: boolean
  /** 1 the user's own, 3 the team's. */
  generate_for?: number
}

type ReportType = 1 | 2 | 3 | 'summary' | 'detailed'

const leaveTypes = (): Option<ReportType>[] => [
  { label: t('report.leave_balance'), value: 1 },
  { label: t('report.leave_request'), value: 2 },
  { label: t('report.leave_request_detail'), value: 3 },
]

const timeTrackingTypes = (): Option<ReportType>[] => [
  { label: t('report.tt_summary'), value: 'summary' },
  { label: t('report.tt_detailed'), value: 'detailed' },
]

const excel = { label: 'Excel', value: 'excel' }
const pdf = { label: 'PDF', value: 'pdf' }

const writeDay = (day: string) => convertApiDateTime(day, 'D MMM YYYY')

/** Asks the server for a report, which it sends by e-mail. */
export default function GenerateReportContainer({ isLeaves, isExpense, generate_for }: Props) {
  const scene = useScene()
  const { busy, isBusy, call } = useCall()
  const [start, setStart] = useState('')
  const [end, setEnd] = useState('')
  const [type, setType] = useState<ReportType>()
  const [format, setFormat] = useState('')
  const [fault, setFault] = useState('')

  const isTimeTracking = !isLeaves && !isExpense
  // A missing generate_for counts as the team too, since undefined is not 1.
  const isTeam = generate_for !== OWN
  // An empty list means that no type is needed: the dropdown is left out and generate doesn't
  // insist on one. That is so for expenses and for the user's own leave, while the team's leave
  // has three types.
  const types = isTimeTracking ? timeTrackingTypes() : isLeaves && isTeam ? leaveTypes() : []
  const formats = isTimeTracking ? [excel] : [excel, pdf]

  function send() {
    if (isTimeTracking) {
      // This call takes its days as 01-Mar-2024, where the other modules get 2024-03-01 as the
      // form keeps it.
      return call(timeTrackingActionExecute, 'post_downloadReport', {
        start: dayjs(start).format('DD-MMM-YYYY'),
        end: dayjs(end).format('DD-MMM-YYYY'),
        file_type: format,
        report_type: type,
        report_source: 'timetracking',
      })
    }
    // Here `type` is the file format, "excel" or "pdf". The kind of leave report goes separately
    // as leave_type, which is undefined for the user's own leave.
    const report = { start_date: start, end_date: end, type: format }
    if (isLeaves)
      return call(leaveActionExecute, 'post_getReportRequest', { ...report, generate_for, leave_type: type })
    // The team's call takes an object, the user's own a query string such as
    // start_date=2024-03-01&end_date=2024-03-31&type=pdf.
    return isTeam
      ? call(expensesActionExecute, 'get_reportRequestManager', { ...report, generate_for })
      : call(expensesActionExecute, 'get_reportRequest', { queryString: String(new URLSearchParams(report)) })
  }

  async function generate() {
    // Drops a press that comes while a call is running, so that one report isn't asked for twice.
    if (isBusy() || isTappingOn()) return
    const missing =
      types.length > 0 && !type ? t('validation.report_type') : format ? '' : t('validation.report_format')
    // One fault shows at a time: the days come before a missing type, and that before a missing
    // format. The state is set even when nothing is wrong, since the empty text clears the fault
    // of an earlier try.
    const found = validateRequeryDate(start, end).errorText || missing
    setFault(found)
    if (found) return
    if (isTimeTracking) {
      firebaseLogEvent('click_done_report_time_tracking')
      // Compared as text, which orders days only while both are written year first, as 2024-03-09
      // before 2024-03-10. Today is still allowed as the last day; a later one ends here, before
      // anything is sent.
      if (end > todaysDate()) return notify(t('timetracking.report_invalid_date'))
    }
    const reply = await send()
    if (!reply.ok) return notifyFailure(reply, t('common.error'), t('report.may_come'))
    if (isTimeTracking) firebaseLogEvent('click_done_report_success_time_tracking')
    // Unlike other successes, these speak in `message`.
    const promise = isTimeTracking ? t('timetracking.report_success_message') : reply.body.message
    await notify(t('common.success'), promise)
    // Waits for the notice to resolve, so the scene doesn't close underneath it.
    scene.close()
  }

  return (
    <ScreenLayout headerText={t('report.generate_report')} busy={busy}>
      <ScrollView contentContainerStyle={styles.form}>
        <OutlinedDatePicker placeholder={t('common.start_date')} value={start} onChange={setStart} write={writeDay} />
        <OutlinedDatePicker placeholder={t('common.end_date')} value={end} onChange={setEnd} write={writeDay} />
        {types.length > 0 ? (
          <OutlinedDropdown
            placeholder={t('report.report_type')}
            sheetTitle={t('report.report_type_label')}
            value={types.find(({ value }) => value === type)?.label}
            options={types}
            onSelect={setType}
          />
        ) : null}
        <OutlinedDropdown
          placeholder={t('report.report_format')}
          sheetTitle={t('report.report_format_label')}
          value={formats.find(({ value }) => value === format)?.label}
          options={formats}
          onSelect={setFormat}
        />
        <AlertText text={fault} textStyle={{ color: colors.velmoraFontRed }} />
      </ScrollView>
      <BottomButtonBar buttons={[{ text: t('report.generate'), onPress: () => void generate() }]} />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  form: { padding: 20, paddingTop: 12 },
})
