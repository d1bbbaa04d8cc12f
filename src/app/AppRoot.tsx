import { useState } from 'react'
import { Provider } from 'react-redux'
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from 'react-native-safe-area-context'

import '../platform/promptRows'
import '../platform/scrollSideways'
import { createAppStore } from '../reducers/store'
import { DialogHost } from '../ui/DialogHost'
import { ToastHost } from '../ui/ToastHost'
import { height, width } from '../ui/windowSize'
import { AppContainer } from './AppContainer'
import { startUp } from './startUp'

const store = createAppStore()

/** What a browser measures only after a first drawing, which would then be empty. */
const browserWindow: Metrics = {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

export function AppRoot() {
  // Android draws everything anew when the user changes the phone's language or the size of its letters.
  const [started] = useState(() => startUp(store))
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? browserWindow}>
        <AppContainer {...started} />
        <DialogHost />
        <ToastHost />
      </SafeAreaProvider>
    </Provider>
  )
}
