import dayjs from 'dayjs'

/** A report covers fewer days than this between its first and its last. */
const LIMIT = 45

const fault = (errorText: string) => ({ error: errorText !== '', errorText })

/** Whether a report can be made of the days from start to end, both "2024-03-01" or empty. */
export function validateRequeryDate(start: string, end: string): { error: boolean; errorText: string } {
  const days = dayjs(end || NaN).diff(dayjs(start || NaN), 'day')
  if (days < 0) return fault('Please select a valid date range')
  if (days >= LIMIT) return fault(`Date range cannot exceed ${LIMIT} days`)
  if (!start) return fault('Please select a start date')
  return fault(end ? '' : 'Please select an end date')
}
