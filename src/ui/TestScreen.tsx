import type { ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

/** A small phone, for tests of what fills its screen. */
export const TestScreen = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
)
