import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { t } from '../texts/translator'
import { ScreenLayout } from '../ui/ScreenLayout'
import type { ScreenView } from '../ui/useScreenView'
import { ApprovalRoute, type ApprovalStep, type RouteProps } from './ApprovalRoute'
import { OnBehalfBanner } from './OnBehalfBanner'
import type { ManagerDetails } from './ManagerDetails'

interface Props extends RouteProps {
  manager?: ManagerDetails
  cancellation?: ApprovalStep[]
  firebase?: ScreenView
  /** Stands below the timeline, such as that of a cancellation. */
  children?: ReactNode
}

/** How far a request has come: who added it, what each approver decided, how it ended. */
export function RouteScreen({ manager, firebase, children, ...route }: Props) {
  return (
    <ScreenLayout headerText={t('leaves.approval_routing.request')} firebase={firebase}>
      <OnBehalfBanner manager={manager} />
      <ScrollView>
        <ApprovalRoute {...route} />
        {children}
      </ScrollView>
    </ScreenLayout>
  )
}
