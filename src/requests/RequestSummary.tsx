import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { BottomButtonBar, type BarButton } from '../ui/BottomButtonBar'
import { colors } from '../ui/colors'
import { LoadFailure } from '../ui/LoadFailure'
import { Placeholder } from '../ui/Placeholder'
import { ScreenLayout } from '../ui/ScreenLayout'
import type { ScreenView } from '../ui/useScreenView'
import { HeaderStrip } from './HeaderStrip'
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
  /** The request, item by item, once it has come. Its items hold their place until then. */
  children?: ReactNode
}

/** The frame of a request's summary. */
export function RequestSummary({ title, manager, warning, failure, reload, buttons, children, ...layout }: Props) {
  return (
    <ScreenLayout {...layout} headerText={title}>
      <OnBehalfBanner manager={manager} />
      {warning ? <HeaderStrip text={warning} color={colors.velmoraFontRed} /> : null}
      <ScrollView contentContainerStyle={styles.content}>
        {failure ? <LoadFailure message={failure} onRetry={reload} /> : (children ?? <ComingItems />)}
      </ScrollView>
      {buttons.length > 0 ? <BottomButtonBar buttons={buttons} /> : null}
    </ScreenLayout>
  )
}

const ComingItems = () =>
  [120, 80, 110, 160, 140].map((width) => (
    <View key={width} style={styles.item}>
      <Placeholder width={70} />
      <Placeholder width={width} />
    </View>
  ))

const styles = StyleSheet.create({
  content: { padding: 20 },
  item: { height: 56, justifyContent: 'center', gap: 10 },
})
