/*
 * Runs the hook for the leave calendar against prepared answers of the server, to see when a year
 * is asked for and which days result. Each test opens the hook with a store of its own and then
 * searches twice, so that the second search shows what was kept of the first.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { answerWith } from '../../../api/answerWith'
import { createAppStore } from '../../../reducers/store'
import { requestContext } from '../../../requests/RequestListContext'
import { leavePolicy } from '../LeavePolicy'
import { chooseDays } from './leaveDays'
import { useLeaveCalendar } from './useLeaveCalendar'

const details = [1, 2].map((day_type) => ({ type: 2, day_type }))
/**
 * Every year gets this same answer; its one holiday matters to 2024 alone.
 */
const data = {
  holidays: [{ date: '2024-01-01' }],
  workdays_detailed: [
    { name: 'Saturday', details },
    { name: 'Sunday', details },
  ],
}

function openFacts(rules: object) {
  const store = createAppStore()
  const policy = leavePolicy({ count_day_as: 1, ...rules })
  const application = { selected_leave_type: policy, leave_request_type: requestContext('leaves', 'my_requests') }
  const { result } = renderHook(() => useLeaveCalendar(application), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  // Reads result.current anew for each search. A find that was kept from the first render would
  // still see no years, and would ask for them again.
  return async (start: string, end: string) => {
    const found = await act(() =>
      result.current.find([start, end], (calendar) => chooseDays(policy, { start, end }, [], calendar)),
    )
    return found.ok ? found.data.days.map(({ date }) => date) : found.message
  }
}

// The second row starts and ends in 2023. Its run of three days reaches January, which makes find
// load 2024 and count again.
test.each([
  ['chosen', {}, '2024-01-02', ['2023-12-29', '2024-01-02']],
  ['counted', { consecutive_days: 3 }, '2023-12-29', ['2023-12-29', '2024-01-02', '2024-01-03']],
])('over New Year the days are %s by the calendars of both years', async (_, rules, end, expected) => {
  const sent = answerWith({ status: 200, data })
  const daysOf = openFacts(rules)
  expect(await daysOf('2023-12-29', end)).toEqual(expected)
  expect(await daysOf('2023-12-29', end)).toEqual(expected)
  // Two searches, but one call for each year: the second is answered from what is known.
  expect(sent.map(({ call }) => call.split('?')[1])).toEqual(['year=2023', 'year=2024'])
})

test.each([
  ['the server refuses it', { status: 404, message: 'No record found.' }, ['2024-01-01', '2024-01-02']],
  ['the server fails', { status: 500, message: 'The calendar is being mended.' }, 'The calendar is being mended.'],
  ['no answer comes', undefined, 'Please try again later'],
])('a calendar is asked for again where %s', async (_, answer, expected) => {
  answerWith(answer)
  const daysOf = openFacts({})
  expect(await daysOf('2024-01-01', '2024-01-02')).toEqual(expected)
  answerWith({ status: 200, data })
  expect(await daysOf('2024-01-01', '2024-01-02')).toEqual(['2024-01-02'])
})
