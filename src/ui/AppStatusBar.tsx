import { StatusBar, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colors } from './colors'

interface Props {
  backgroundColor?: string
  barStyle?: 'dark-content' | 'light-content'
}

/** The strip behind the phone's status bar, as high as the phone says. */
export function AppStatusBar({ backgroundColor = colors.velmoraWhite, barStyle = 'dark-content' }: Props) {
  const { top } = useSafeAreaInsets()
  return (
    <>
      <StatusBar barStyle={barStyle} />
      <View style={{ height: top, backgroundColor }} />
    </>
  )
}
