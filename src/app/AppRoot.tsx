import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { createAppStore } from '../reducers/store'
import { DialogHost } from '../ui/DialogHost'
import { ToastHost } from '../ui/ToastHost'
import { AppContainer } from './AppContainer'

const store = createAppStore()

export function AppRoot() {
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <AppContainer />
        <DialogHost />
        <ToastHost />
      </SafeAreaProvider>
    </Provider>
  )
}
