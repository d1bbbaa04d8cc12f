/*
 * Pins down how the choices made in a request list become a query string, and which loaded rows
 * are then shown. Both tables run on one feature description, `leave`; some cases blank out parts
 * of it to change whether the server's choice stands or the rows are filtered here. Query strings
 * are compared whole, so the order of their parameters counts too.
 */
import { number, record, text, type ValueOf } from '../api/readers'
import { status } from '../ui/requestStatus'
import { isWanted, listQuery } from './listQuery'
import { managerDetails } from './ManagerDetails'
import { listedRequest } from './RequestFeature'
import { allTeamContext, requestContext, scopeQuery } from './RequestListContext'

const manager = managerDetails({ user_name: 'Grace', employment_info_id: 42 })
const own = requestContext('leaves', 'my_requests')
const team = requestContext('leaves', 'team_requests')

const item = record({ ...listedRequest, code: text, name: text, tab: number })
type Item = ValueOf<typeof item>

const leave = {
  filters: status,
  statusOf: ({ tab }: Item) => tab,
  // One tab may stand for several statuses: 0 asks for 0 and -4, hence the two `status[]`
  // parameters in the manager's search below.
  statusesUnder: (tab: number) => (tab === 0 ? [0, -4] : [tab]),
  extraQuery: () => '&withdetails=1',
  searchKey: 'search_emp_name_email_code',
  textsOf: ({ code, name }: Item) => [code, name],
}
const everything = { status: null, dates: null, search: '' }
const march = { startDate: '2024-03-01', endDate: '2024-04-15' }

// A null status, null dates, an empty search and page 1 each add nothing to the query.
it.each([
  ['all of them', own, everything, 1, '&withdetails=1'],
  ['a further page', own, everything, 3, '&withdetails=1&page=3'],
  [
    'a search of what awaits a manager',
    requestContext('leaves', 'team_requests', manager),
    { status: 0, dates: null, search: 'a&b = c' },
    2,
    '&pa_manager_employment_id=42&withdetails=1&page=2&status[]=0&status[]=-4&search_emp_name_email_code=a%26b%20%3D%20c',
  ],
  [
    'a range of dates, of all teams',
    allTeamContext('leaves'),
    { status: -1, dates: march, search: '' },
    1,
    'all_team_requests=1&withdetails=1&from_date=2024-03-01&to_date=2024-04-15&status[]=-1',
  ],
])('asks the server for %s', (_, context, selection, page, query) => {
  expect(listQuery(leave, context, selection, page)).toBe(query)
})

it('names a manager only by an identifier, and escapes it', () => {
  const actingFor = (employment_info_id: string) =>
    scopeQuery(requestContext('expense', 'my_requests', managerDetails({ employment_info_id })), '')
  expect(actingFor('')).toBe('')
  // Unescaped, the `&` and `=` inside the identifier would read as a further parameter.
  expect(actingFor('7&all_team_requests=1')).toBe('pa_manager_employment_id=7%26all_team_requests%3D1')
})

const items = [
  { code: 'LV-1', name: 'Annual Leave', tab: 0 },
  { code: 'LV-2', name: 'Annual Leave', tab: 1 },
  { code: 'LV-3', name: 'Medical Leave', tab: 1 },
].map(item)

// In the first case ' annual ' is trimmed and matched regardless of case, which finds LV-1 and
// LV-2; status 1 then leaves LV-2. No row contains 'aina@', so the next two cases show rows only
// because the text test is skipped.
it.each([
  ['own requests by status and text', own, leave, { ...everything, status: 1, search: ' annual ' }, ['LV-2']],
  // The server has found them by a name or an e-mail address that the rows don't show.
  [
    'all that the server chose of a team',
    team,
    leave,
    { ...everything, status: 0, search: 'aina@' },
    ['LV-1', 'LV-2', 'LV-3'],
  ],
  [
    'all that the server chose where the module leaves it to that',
    own,
    { ...leave, statusOf: undefined, textsOf: undefined },
    { ...everything, status: 0, search: 'aina@' },
    ['LV-1', 'LV-2', 'LV-3'],
  ],
  [
    'a team by status and text where the server chooses nothing',
    team,
    { ...leave, statusesUnder: undefined, searchKey: undefined },
    { ...everything, status: 1, search: 'leave' },
    ['LV-2', 'LV-3'],
  ],
])('shows %s', (_, context, feature, selection, shown) => {
  expect(items.filter((item) => isWanted(feature, context, selection, item)).map(({ code }) => code)).toEqual(shown)
})
