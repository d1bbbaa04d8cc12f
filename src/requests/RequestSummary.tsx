import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { pop } from '../platform/navigation'
import { BottomButtonBar, type BarButton } from '../ui/BottomButtonBar'
import { colors } from '../ui/colors'
import { LoadFailure } from '../ui/LoadFailure'
import { ScreenLayout } from '../ui/ScreenLayout'
import type { ScreenView } from '../ui/useScreenView'
import { ManagerBanner } from './ManagerBanner'
import type { ManagerDetails } from './ManagerDetails'
import { OnBehalfBanner } from './OnBehalfBanner'

interface Props {
  title: string
  manager?: ManagerDetails
  /** Says in red what is wrong with the request, such as that it is past its due date. */
  warning?: string | false
  busy: boolean
  /** Why there is nothing to show, and how to try again. */
  failure?: string
  reload: () => void
  /** What can be done with the request. */
  buttons: BarButton[]
  firebase: ScreenView
  /** The request, item by item, once it has come. */
  children?: ReactNode
}

/** The frame of a request's summary. */
export function RequestSummary({ title, manager, warning, failure, reload, buttons, children, ...layout }: Props) {
  return (
    <ScreenLayout {...layout} headerText={title} onBack={() => pop()}>
      <ManagerBanner manager={manager} />
      {warning ? <OnBehalfBanner managerName={warning} color={colors.velmoraFontRed} /> : null}
      <ScrollView contentContainerStyle={styles.content}>
        {failure ? <LoadFailure message={failure} onRetry={reload} /> : children}
      </ScrollView>
      {buttons.length > 0 ? <BottomButtonBar buttons={buttons} /> : null}
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ content: { padding: 20 } })
