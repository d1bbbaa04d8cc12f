/*
 * Fills in the report forms of time tracking, leave and expenses in Malay, and compares what
 * reaches the server with what was chosen. Small helpers set one field each and wait until the
 * form shows it or the sheet has gone. `generate` then sends the form and returns the recorded
 * call as one flat object, which each part matches against its expected fields. Along the way a
 * bad range, a missing type and a lost reply are tried before the form goes through.
 */
import { expect } from '@playwright/test'

import { now, today } from '../server/clock'
import { journey } from './journey'
import { openModule } from './openModule'
import { openScene } from './openScene'
import { press } from './press'

journey.use({ locale: 'ms-MY' })

journey('asks for reports', async ({ page, control }) => {
  const choose = async (field: string, option: string) => {
    await press(page, field)
    await press(page, option)
    // The button's name carries its value, as in "Format Laporan, Excel". Waiting for it proves
    // the choice and lets the sheet close before the next press.
    await expect(page.getByRole('button', { name: `${field}, ${option}` })).toBeVisible()
  }
  const chooseDay = async (field: RegExp, day: string) => {
    await press(page, field)
    await page.locator('input[type=date]').fill(day)
    await press(page, 'Sah')
    // The next date field brings an input of the same kind, so the old one has to be gone or it
    // would be filled again.
    await expect(page.locator('input[type=date]')).toBeHidden()
  }
  /** Yields what was sent. */
  const generate = async (promise = /^We will send the report to/) => {
    await press(page, 'Jana')
    await expect(page.getByText('Berjaya!')).toBeVisible()
    await expect(page.getByText(promise)).toBeVisible()
    await press(page, 'OK')
    const { method, path, query, body } = control.calls.findLast((call) => call.path.includes('report'))!
    // A GET carries its fields in the query and a POST in the body. Merging both lets one
    // expectation serve either; where a name occurs in both, the body wins.
    return { call: `${method} ${path}`, ...Object.fromEntries(query), ...body }
  }

  await openModule(page, 'farid', 'Time Tracker')
  await press(page, 'Jana Laporan')
  await choose('Jenis Laporan', 'Ringkasan')
  await choose('Format Laporan', 'Excel')
  await chooseDay(/^Tarikh Mula/, today())
  // Tomorrow follows the start and is refused all the same: the range may not reach beyond today.
  await chooseDay(/^Tarikh Akhir/, now().add(1, 'day').format('YYYY-MM-DD'))
  await press(page, 'Jana')
  await expect(page.getByText('Sila pilih julat tarikh yang sah')).toBeVisible()
  await press(page, 'OK')
  await chooseDay(/^Tarikh Akhir/, today())
  // This report takes its days as "14-Feb-2026", whereas those of leave and expenses take
  // "2026-02-14".
  const day = now().format('DD-MMM-YYYY')
  const ofSessions = { start: day, end: day, file_type: 'excel', report_type: 'summary' }
  expect(await generate(/^Laporan anda akan dihantar/)).toMatchObject(ofSessions)
  await press(page, 'Kembali')

  await press(page, 'Leave')
  await press(page, 'Permintaan Kumpulan')
  await press(page, 'Pilihan')
  await press(page, 'Jana Laporan')
  const days = { start_date: '2026-01-01', end_date: '2026-02-14' }
  const fill = async () => {
    await chooseDay(/^Tarikh Mula/, days.start_date)
    await chooseDay(/^Tarikh Akhir/, days.end_date)
    await choose('Format Laporan', 'PDF')
  }
  await fill()
  await press(page, 'Jana')
  await expect(page.getByText('Jenis Laporan tidak boleh dibiarkan kosong')).toBeVisible()
  await choose('Jenis Laporan', 'Permintaan Cuti')
  const report = { ...days, type: 'pdf' }
  const call = 'POST v1/users/leaves/process-reports'
  // The request is made but its answer doesn't come back, so the application can only say that the
  // report may still be sent. The form keeps its values, and `generate` below sends them again.
  control.loseReply(call)
  await press(page, 'Jana')
  await expect(page.getByText('Laporan anda mungkin tetap dihantar.')).toBeVisible()
  await press(page, 'OK')
  expect(await generate()).toMatchObject({ ...report, call, generate_for: 3, leave_type: 2 })

  const others = [
    [
      { isExpense: true, generate_for: 1 },
      { ...report, call: 'GET v1/users/expenses/user-expense-report-request' },
    ],
    [
      { isExpense: true, generate_for: 3 },
      { ...report, call: 'POST v1/users/expenses/process-reports' },
    ],
  ] as const
  for (const [props, sent] of others) {
    await openScene(page, 'GenerateReportContainer', props)
    await fill()
    await expect(page.getByRole('button', { name: /^Jenis Laporan/ })).toBeHidden()
    expect(await generate()).toMatchObject(sent)
  }
})
