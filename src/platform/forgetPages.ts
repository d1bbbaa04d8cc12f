import { type TurboModule, TurboModuleRegistry } from 'react-native'

interface Networking extends TurboModule {
  clearCookies(onDone: () => void): void
}

/** Signs the user out of the web pages that they have used: Android keeps the cookies of all pages in one place. */
export function forgetPages(): void {
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {})
}
