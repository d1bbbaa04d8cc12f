import type { ComponentProps } from 'react'

import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useScene } from '../../../platform/navigation'
import { requestContext } from '../../../requests/RequestListContext'
import { tellMenu } from '../../../requests/tellMenu'
import { lazily } from '../../../ui/lazily'
import { travelRequests } from '../requests/travelRequests'

const TravelModuleHomeContainer = lazily(() => import('../TravelModuleHomeContainer'))

/** The earlier menu of travel, for the user or for the manager in whose place the user acts. */
export default function TravelActionsContainer(props: Omit<ComponentProps<typeof TravelModuleHomeContainer>, 'types'>) {
  const { key } = useScene()
  const { call } = useCall()
  useRecordChanges(() => {
    // The list that it leads to doesn't know it.
    const context = requestContext('travels', 'team_requests', props.manager_details)
    if (props.notificationList) void tellMenu(call, travelRequests, context, key)
  })
  return <TravelModuleHomeContainer {...props} types="TravelTypeContainer" />
}
