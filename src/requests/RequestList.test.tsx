import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Alert, RefreshControl } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import type { Outcome } from '../api/createController'
import { createAppStore } from '../reducers/store'
import { DialogHost } from '../ui/DialogHost'
import { status } from '../ui/requestStatus'
import type { RequestFeature } from './RequestFeature'
import { RequestList } from './RequestList'
import { requestContext } from './RequestListContext'

interface Item {
  company_approval_routing_request_id: number
  is_editable: boolean
}

const screenSize = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

const requests = (first: number, last: number): Item[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    company_approval_routing_request_id: first + index,
    is_editable: (first + index) % 2 === 0,
  }))

const page = (data: Item[], has_more: number): Outcome => ({ status: 200, data, pagination: { has_more } })

/** A team's list, with a server that gives these answers one after another. Yields what it was asked. */
function openList(...answers: Outcome[]) {
  const asked: unknown[] = []
  const feature: RequestFeature<'leaves', Item, 'post_leaveBulkApprove'> = {
    controller: (_, action, parameters) => async () => {
      asked.push(action === 'post_leaveBulkApprove' ? parameters : Object(parameters).queryString)
      return answers.shift() ?? -1
    },
    filters: status,
    textsOf: () => [],
    idOf: (item) => item.company_approval_routing_request_id,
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
      <SafeAreaProvider initialMetrics={screenSize}>
        <RequestList feature={feature} context={requestContext('leaves', 'team_requests')} />
        <DialogHost />
      </SafeAreaProvider>
    </Provider>,
  )
  return asked
}

const reachEnd = () => fireEvent(screen.getByText('Request 1'), 'endReached')

it('asks again for the page that failed, and keeps the rows before it', async () => {
  const asked = openList(page(requests(1, 3), 1), -1, page(requests(4, 5), 0))
  await screen.findByText('Request 3')
  reachEnd()
  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText('Request 5')
  screen.getByText('Request 1')
  reachEnd()
  expect(asked).toEqual(['', '&page=2', '&page=2'])
})

it('begins anew after a refresh that failed', async () => {
  const asked = openList(page(requests(1, 3), 1), -1, page(requests(2, 4), 0))
  await screen.findByText('Request 3')
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText('Request 4')
  expect(screen.queryByText('Request 1')).toBeNull()
  expect(asked).toEqual(['', '', ''])
})

it('approves what was ticked, tells how many the server took, and loads anew', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((title, message, buttons) => buttons?.[0]?.onPress?.())
  const asked = openList(page(requests(1, 6), 1), { status: 200, total_approved: 1 }, page(requests(7, 7), 0))
  await screen.findByText('Request 1')

  fireEvent.press(screen.getByLabelText('Bulk approve'))
  expect(screen.queryByText('Request 1')).toBeNull()
  expect(screen.queryByText('Approve Selected')).toBeNull()
  for (const request of [6, 2, 4, 2]) fireEvent.press(screen.getByText(`Request ${request}`))
  // A double tap asks once.
  fireEvent.press(screen.getByText('Approve Selected'))
  fireEvent.press(screen.getByText('Approve Selected'))
  await screen.findByText('Approve 2 leave requests?')
  fireEvent.press(screen.getByText('Yes'))

  await screen.findByText('Request 7')
  expect(asked).toEqual(['', { company_approval_routing_request_ids: [6, 4], queryString: '' }, ''])
  expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Success!', 'Approved 1 requests'])
  await waitFor(() => expect(screen.queryByText('Approve Selected')).toBeNull())
  expect(screen.queryByText('Yes')).toBeNull()
})
