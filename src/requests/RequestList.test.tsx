/*
 * Renders RequestList with a scripted server and checks both what is shown and what was asked. The
 * controller that openList builds takes one prepared answer off the queue for each call, so the
 * answers must stand in the order of the calls. It also notes the call in an array, which several
 * tests compare as a whole at their end: a call too many fails them as much as a missing one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Alert, RefreshControl } from 'react-native'
import { Provider } from 'react-redux'

import type { Outcome } from '../api/createController'
import { id, maybe, number, record, type ValueOf } from '../api/readers'
import { createAppStore } from '../reducers/store'
import { DialogHost } from '../ui/DialogHost'
import { status } from '../ui/requestStatus'
import { TestScreen } from '../ui/TestScreen'
import { managerDetails } from './ManagerDetails'
import { listedRequest, type RequestFeature } from './RequestFeature'
import { RequestList } from './RequestList'
import { allTeamContext, requestContext } from './RequestListContext'

const item = record({
  ...listedRequest,
  /** Left out where the next one does for it. */
  request_id: maybe(id),
  request_status: number,
})
type Item = ValueOf<typeof item>

/**
 * Both ends count, and only even numbers are editable: requests(1, 3) yields 1, 2 and 3, of which
 * only 2 can be decided on. The status is 0, pending, unless another is given.
 */
const requests = (first: number, last: number, request_status = 0) =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    company_approval_routing_request_id: first + index,
    is_editable: (first + index) % 2 === 0,
    request_status,
  }))

const page = (data: object[], has_more: number): Outcome => ({ status: 200, data, pagination: { has_more } })

const team = requestContext('leaves', 'team_requests')

/** A list, with a server that gives these answers one after another. Yields what it was asked. */
function openList(context: typeof team, ...answers: (Outcome | Promise<Outcome>)[]) {
  // Handed out while it is still filling, so a test waits for the rows before it compares.
  const asked: unknown[] = []
  const feature: RequestFeature<'leaves', Item, 'post_leaveBulkApprove'> = {
    controller: (_, action, parameters) => async () => {
      // An approval is noted with all its parameters, a list call by its query alone. Object()
      // keeps the reading of queryString from throwing when there are no parameters.
      asked.push(action === 'post_leaveBulkApprove' ? parameters : Object(parameters).queryString)
      // A promise among the answers holds its call open until the test resolves it. An empty queue
      // answers -1, the same failure that the tests script themselves.
      return answers.shift() ?? -1
    },
    item,
    filters: status,
    statusOf: (item) => item.request_status,
    statusesUnder: (filter) => [filter],
    textsOf: () => [],
    idOf: (item) => item.request_id ?? item.company_approval_routing_request_id,
    // Shows the routing id, not the request_id, so that two turns of one request can be told
    // apart.
    toRow: (item) => ({ heading: `Request ${item.company_approval_routing_request_id}`, subHeading: '' }),
    open: () => {},
    bulk: {
      api: 'post_leaveBulkApprove',
      question: 'leaves.my_request.approve_request',
      success: 'leaves.my_request.bulk_approve_success',
    },
    firebase: () => ({ sceneName: '', className: '', logEvent: '' }),
    events: () => ({}),
  }
  render(
    <Provider store={createAppStore()}>
      <TestScreen>
        <RequestList feature={feature} context={context} />
        <DialogHost />
      </TestScreen>
    </Provider>,
  )
  return asked
}

/**
 * The event climbs from the row to the list's onEndReached, so Request 1 has to be on the screen.
 */
const reachEnd = () => fireEvent(screen.getByText('Request 1'), 'endReached')

it('asks again for the page that failed, and shows a row once that has moved onto it', async () => {
  const asked = openList(team, page(requests(1, 3), 1), -1, page(requests(3, 5), 0))
  await screen.findByText('Request 3')
  reachEnd()
  await screen.findByText('Try again')
  // After a failure, reaching the end asks nothing; only the tap on the retry sends the second
  // "&page=2".
  reachEnd()
  fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Request 5')
  // Request 3 is on both pages. getByText throws on two matches, so this also shows that it is
  // listed once.
  for (const request of [1, 3]) screen.getByText(`Request ${request}`)
  reachEnd()
  expect(asked).toEqual(['', '&page=2', '&page=2'])
})

it('lists a request once for each turn of the same approver', async () => {
  // Both turns share the request_id 7 and differ only in their routing ids, 1 and 2. Neither may
  // be dropped as a duplicate.
  const turns = requests(1, 2).map((turn) => ({ ...turn, request_id: 7 }))
  openList(team, page(turns, 0))
  await screen.findByText('Request 1')
  screen.getByText('Request 2')
})

it('names the manager from whose team a request comes, on the lists of all teams', async () => {
  openList(
    allTeamContext('leaves'),
    page([{ ...requests(1, 1)[0]!, manager: { name: 'Farid', employment_info_id: 1 } }], 0),
  )
  await screen.findByText('Manager: Farid')
})

it('begins anew after a refresh that failed', async () => {
  const asked = openList(team, page(requests(1, 3), 0), -1, page(requests(2, 4), 0))
  await screen.findByText('Request 3')
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  const retry = await screen.findByText('Try again')
  // Below the rows it would be out of sight.
  expect(screen.getAllByText(/Try again|Request \d/)[0]).toBe(retry)
  fireEvent.press(retry)
  await screen.findByText('Request 4')
  // The retry brings 2 to 4. Had they been added to the old rows, 1 would still be here.
  expect(screen.queryByText('Request 1')).toBeNull()
  expect(asked).toEqual(['', '', ''])
})

it('shows what the last chosen filter brings, whatever arrives late, and looks on where a page holds little', async () => {
  let answerLate: (outcome: Outcome) => void
  // Keeps the resolver outside, so that the test decides when the answer for "Approved" arrives.
  const late = new Promise<Outcome>((resolve) => (answerLate = resolve))
  const asked = openList(
    requestContext('leaves', 'my_requests'),
    page(requests(1, 3, 1), 0),
    late,
    page([...requests(4, 4, -1), ...requests(5, 5)], 1),
    page(requests(6, 6), 0),
  )
  await screen.findByText('Request 3')
  fireEvent.press(screen.getByText('Approved'))
  // Pressed while the call for "Approved" is still open. The first page for "Pending" holds 4,
  // whose status is -1, and 5. Only 5 fits the filter, so the second page is asked for without any
  // scrolling.
  fireEvent.press(screen.getByText('Pending'))
  await screen.findByText('Request 6')
  // The late page says that more follows, yet the calls below hold no second page for status 1.
  await act(async () => answerLate(page(requests(1, 3, 1), 1)))
  for (const request of [5, 6]) screen.getByText(`Request ${request}`)
  expect(asked).toEqual(['', '&status[]=1', '&status[]=0', '&page=2&status[]=0'])
})

it('approves what is ticked and listed, in the name of the manager, and loads anew', async () => {
  // Presses the first button at once, so that code waiting for the notice can go on.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((title, message, buttons) => buttons?.[0]?.onPress?.())
  const asked = openList(
    requestContext('leaves', 'team_requests', managerDetails({ employment_info_id: 42 })),
    page(requests(1, 3, 1), 0),
    page(requests(1, 8), 0),
    page(requests(1, 6), 0),
    // They are looked up before they are approved.
    page(requests(1, 6), 0),
    { status: 200, total_approved: 1 },
    page(requests(9, 9), 0),
  )
  await screen.findByText('Request 1')

  // Among the latest requests none may be pending: the server is asked for those that are.
  fireEvent.press(screen.getByLabelText('Bulk approve'))
  await screen.findByText('Request 8')
  expect(screen.queryByText('Request 1')).toBeNull()
  expect(screen.queryByText('Approve Selected')).toBeNull()
  // The second tap on 2 takes its tick away, which leaves 6, 8 and 4. The list under "Rejected"
  // holds only 1 to 6, so 8 drops out, and 6 and 4 are sent in the order of ticking.
  for (const request of [6, 8, 2, 4, 2]) fireEvent.press(screen.getByText(`Request ${request}`))
  fireEvent.press(screen.getByText('Rejected'))
  // Gone while the new list is on its way; findByText below waits for its return.
  expect(screen.queryByText('Approve Selected')).toBeNull()
  // A double tap asks once.
  fireEvent.press(await screen.findByText('Approve Selected'))
  fireEvent.press(screen.getByText('Approve Selected'))
  await screen.findByText('Approve 2 leave requests?')
  fireEvent.press(screen.getByText('Yes'))

  await screen.findByText('Request 9')
  const manager = 'pa_manager_employment_id=42'
  const approval = { company_approval_routing_request_ids: [6, 4], queryString: manager }
  const under = (filter: number) => `&${manager}&status[]=${filter}`
  // The filter -1 stands here three times: for the tap on "Rejected", for the look-up before the
  // approval and for the loading after it.
  expect(asked).toEqual([`&${manager}`, under(0), under(-1), under(-1), approval, under(-1)])
  // The 1 is the server's total_approved, not the two that were sent.
  expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Success!', 'Approved 1 requests'])
  await waitFor(() => expect(screen.queryByText('Approve Selected')).toBeNull())
  expect(screen.queryByText('Yes')).toBeNull()
})
