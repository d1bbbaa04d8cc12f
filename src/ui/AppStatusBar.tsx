import { StatusBar, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { colors } from './colors'

/** Whether white is easier to read than black on a colour such as "#0B5C8A". */
function isDark(color: string): boolean {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16))
  return 0.3 * red + 0.6 * green + 0.1 * blue < 128
}

/** The strip behind the phone's status bar, as high as the phone says. */
export function AppStatusBar({ backgroundColor = colors.velmoraWhite }: { backgroundColor?: string }) {
  const { top } = useSafeAreaInsets()
  return (
    <>
      <StatusBar barStyle={isDark(backgroundColor) ? 'light-content' : 'dark-content'} />
      <View style={{ height: top, backgroundColor }} />
    </>
  )
}
