/*
 * Checks what lies between a leave policy and the request that is sent for it: the days read back
 * from an earlier request, the rows of the balance card, the first fault of the form and the body
 * for the server. The small builders below make policies, days and forms, so that a row of a table
 * names just the rules that matter to it. The card is tested by passing a policy and its days to
 * leaveTerms, and the result with the same policy to balanceRows. Nothing is rendered or sent, and
 * dates are given as text, so the results don't depend on the current day.
 */
import { managerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { type DayPart, leaveDay } from '../LeaveDay'
import { leavePolicy } from '../LeavePolicy'
import { leaveTerms } from '../leaveTerms'
import { leaveRequest } from '../requests/LeaveRequest'
import { resubmission } from '../requests/resubmission'
import { applicationBody } from './applicationBody'
import { balanceRows } from './balanceRows'
import { formFault } from './formFault'
import type { EnteredLeave } from './LeaveApplication'

/**
 * Rows spread their own rules over this policy, so a field that they repeat wins over the one
 * here.
 */
const policy = { display_name: 'Family Care', company_leave_policy_id: 6 }
const dayOf = (date: string, time_type: DayPart = 0) => leaveDay({ date, time_type })
/**
 * Makes one day for each part, from 1 March 2023 on: formOf(0) is a whole first day, formOf(1) its
 * morning. The date has a fixed "0" before the number, which holds for up to nine days.
 */
const formOf = (...parts: DayPart[]): EnteredLeave => ({
  days: parts.map((part, index) => dayOf(`2023-03-0${index + 1}`, part)),
  description: '',
  attachments: [],
})

test('a request that is sent again finds its policy and its days', () => {
  // The request and its policy details disagree on purpose. The expected balance is the 4 of the
  // details, not the "0.00" beside them, while count_day_as is the 1 of the request, not the 0 of
  // the details.
  const sent = leaveRequest({
    ...policy,
    balance: '0.00',
    count_day_as: 1,
    request_type: 3,
    details: [{ taken_date: '2023-03-04 00:00:00', time_type: '2' }],
    leave_policy_details: { ...policy, balance: 4, count_day_as: 0, company_leave_replacement_policy_id: 31 },
  })
  // The date loses its time and the part "2" becomes a number, as the form holds them. The policy
  // counts as a replacement policy although the request has no such field itself.
  expect(resubmission(sent)).toMatchObject({
    selected_leave_type: {
      balance: 4,
      count_day_as: 1,
      is_replacement_policy: true,
      company_leave_replacement_policy_id: 31,
    },
    entered: { days: [{ date: '2023-03-04', time_type: 2 }], description: '' },
  })
})

/**
 * Turns a number of days into dates, with a half day at the end for a fraction: 2.5 is rounded up
 * to three entries, and the third is a morning because 3 > 2.5. A count of 2 gives two whole days.
 */
const daysOf = (count: number) =>
  Array.from({ length: Math.ceil(count) }, (_, index) => dayOf(`2023-03-0${index + 1}`, index + 1 > count ? 1 : 0))

/**
 * Policies that can make up for what a balance lacks. Their order matters: with 2 days of its own
 * and 5 requested, the policy takes all 1.5 of "Annual" first, and then 1.5 of the 10 of "Unpaid".
 */
const help = [
  { ...policy, display_name: 'Annual', balance: 1.5 },
  { ...policy, display_name: 'Unpaid', balance: 10 },
]

// Each row gives the rules, the number of days and the whole card as one text, so a row that is
// missing, added or moved fails the test, too. Leave lowers a balance, 10 - 2.5 = 7.50, and
// limited credit does the same, 8 - 1 = 7.00, but credit without a limit grows from nothing to
// 2.00. Where other policies could help but aren't needed, the requested days have no row.
test.each<[string, object, number, string]>([
  [
    'days that are left',
    { balance: 10 },
    2.5,
    'Current Balance 10 days, Days to be requested 2.50 days, Balance upon approval 7.50 days',
  ],
  [
    'a single day',
    { balance: '1' },
    1,
    'Current Balance 1 day, Days to be requested 1 day, Balance upon approval 0.00 days',
  ],
  ['a hidden balance', { balance: 10, is_limit: 1, has_limit: 0 }, 2, 'Days to be requested 2 days'],
  [
    'enough without help',
    { balance: 2, subLeaves: help },
    2,
    'Current Balance 2 days, Balance upon approval 0.00 days',
  ],
  [
    'help from other policies',
    { balance: '2', subLeaves: help },
    5,
    'Current Balance 2 days, Days to be requested 5 days, Family Care 2 Days, Annual 1.5 Days, Unpaid 1.5 Days, Balance upon approval 0.00 days',
  ],
  [
    'help with fractions of days',
    { balance: '1.67', subLeaves: help.slice(1) },
    2,
    'Current Balance 1.67 days, Days to be requested 2 days, Family Care 1.67 Days, Unpaid 0.33 Days, Balance upon approval 0.00 days',
  ],
  [
    'limited credit',
    { is_replacement_policy: 1, has_limit: 1, limit: 10, balance: 8 },
    1,
    'Credit Limit 10.00 days, Current Credit(s) 8.00 days, Credit(s) Requested 1 day, New Credit Balance 7.00 days',
  ],
  [
    'credit without a limit',
    { is_replacement_policy: 1 },
    2,
    'Credit(s) Requested 2 days, New Credit Balance 2.00 days',
  ],
])('the balance card shows %s', (_, rules, count, expected) => {
  const chosen = leavePolicy({ ...policy, ...rules })
  // The last argument lies in the same year as the days, so that they are set against the balance.
  const rows = balanceRows(chosen, leaveTerms(chosen, daysOf(count), '2023-03-01'))
  expect(rows.map(({ title, value }) => `${title} ${value}`).join(', ')).toBe(expected)
})

// Neither the balance of 2, nor the help, nor the limit may show here: one row with the requested
// days is all that is left.
test.each<[object, string]>([
  [{}, 'Days to be requested'],
  [{ subLeaves: help }, 'Days to be requested'],
  [{ is_replacement_policy: 1, has_limit: 1, limit: 10 }, 'Credit(s) Requested'],
])("days of another year aren't set against this year's balance: %j", (rules, title) => {
  // The days are in March 2023 and the date beside them is in 2024, which is what parts them from
  // the balance.
  const chosen = leavePolicy({ balance: 2, ...rules })
  expect(balanceRows(chosen, leaveTerms(chosen, daysOf(5), '2024-03-01'))).toEqual([{ title, value: '5 days' }])
})

const file = (file_size: number) => ({ uri: 'a', file_type: 'attachment', content: 'YQ==', name: 'a.pdf', file_size })
/**
 * A morning with the given times. It replaces the days of the form as a whole, so the form then
 * has this one day.
 */
const withTimes = (start_time: string, end_time: string): Partial<EnteredLeave> => ({
  days: [{ ...dayOf('2023-03-01', 1), start_time, end_time }],
})

// The last column is the key of the message, or null where the form may be sent. Where both an
// attachment and a description are missing, the attachment is named first. The first row asks for
// times but has a whole day, which needs none; the last has a half day without times, under a
// policy that doesn't ask for them.
test.each<[string, object, Partial<EnteredLeave>, string | null]>([
  ['nothing', { required_time: 1 }, {}, null],
  ['an attachment', { required_attachment: 1, required_description: 1 }, {}, 'alert.leaves.attachment_required'],
  ['a description', { required_description: 1 }, {}, 'alert.leaves.description_required'],
  ['smaller files', {}, { attachments: [file(15_000_000), file(1)] }, 'alert.leaves.file_size_limit'],
  ['an end', { required_time: 1 }, withTimes('09:00', ''), 'leaves.apply_leave.fields_not_populated'],
  ['two times', { required_time: 1 }, withTimes('09:00', '09:00'), 'leaves.apply_leave.different_time_validation'],
  ['an end after the start', { required_time: 1 }, withTimes('16:00', '14:00'), 'leaves.apply_leave.end_before_start'],
  ['no times', {}, withTimes('', ''), null],
])('the form lacks %s', (_, rules, entered, expected) => {
  expect(formFault(leavePolicy(rules), { ...formOf(0), ...entered }, false)).toBe(expected)
})

test('an incomplete leave lacks no times, but a description', () => {
  // A half day without times would be a fault under required_time if the last argument were false.
  // With true the times are passed over, and a description is needed although the policy doesn't
  // ask for one.
  const form = { ...formOf(1), description: '' }
  expect(formFault(leavePolicy({ required_time: 1 }), form, true)).toBe('alert.leaves.description_required')
  expect(formFault(leavePolicy({ required_time: 1 }), { ...form, description: 'Ill' }, true)).toBeNull()
})

test('the server gets every date of the leave, and of the files what it needs', () => {
  // The manager's employment_info_id of 42 is expected again in the queryString of the body.
  const application = {
    selected_leave_type: leavePolicy(policy),
    leave_request_type: requestContext('leaves', 'my_requests', managerDetails({ employment_info_id: 42 })),
  }
  const form = {
    days: [dayOf('2023-03-02'), dayOf('2023-03-03', 1), dayOf('2023-03-07')],
    description: 'Away',
    attachments: [file(1)],
  }
  // Half of Friday is taken, and the half of Monday that was chosen.
  const free: Record<string, DayPart | undefined> = { '03': 1, '04': undefined, '05': undefined, '06': 2 }
  // Looks for the key with "in" because undefined is an answer of its own: no part of that day is
  // free. A fallback by value would turn the 4th and 5th into whole free days. Dates that aren't
  // listed, such as the 2nd and 7th, are free as a whole.
  const calendar = (date: string) => ({ time_type: date.slice(8) in free ? free[date.slice(8)] : 0 })
  const skipped = { leave_type: 'Full Day', time_type: 0, start_time: null, end_time: null }
  // Arrays must match in length here, though their objects may have further fields. So the 4th and
  // 5th, which have nothing free, have to be filled in between the chosen days, while the 6th,
  // whose afternoon is free but not chosen, has to be left out. The 3rd has disableModal because
  // its morning is all that is free.
  expect(applicationBody(application, form, calendar)).toMatchObject({
    details: [
      { date: '2023-03-02', time_type: 0, disableModal: false },
      { date: '2023-03-03', time_type: 1, disableModal: true },
      { date: '2023-03-04', ...skipped },
      { date: '2023-03-05', ...skipped },
      { date: '2023-03-07', time_type: 0 },
    ],
    description: 'Away',
    attachments: [{ content: 'YQ==', name: 'a.pdf' }],
    queryString: '&pa_manager_employment_id=42',
    user_external_leave_request_id: '',
    company_leave_policy_id: 6,
  })
  // Credit is sent under an id of its own. The other key has to be absent, not just empty.
  const credit = leavePolicy({ is_replacement_policy: 1, company_leave_replacement_policy_id: 31 })
  const body = applicationBody({ ...application, selected_leave_type: credit }, form, calendar)
  expect(body).toHaveProperty('company_leave_replacement_policy_id', 31)
  expect(body).not.toHaveProperty('company_leave_policy_id')
})
