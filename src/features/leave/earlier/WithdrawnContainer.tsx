/*
 * Shows withdrawn leave in the shared earlier list. The withdrawnLeave feature gives its rows the
 * time of withdrawal, and the optional manager narrows the context.
 */
import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { withdrawnLeave } from './earlierRequests'

interface Props {
  manager_details?: ManagerDetails
}

/** The leave that was asked for and taken back. */
export default function WithdrawnContainer({ manager_details }: Props) {
  return (
    <EarlierRequestList
      feature={withdrawnLeave}
      context={requestContext('leaves', 'withdrawn_request', manager_details)}
    />
  )
}
