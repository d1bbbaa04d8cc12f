import { hide, preventAutoHideAsync } from 'expo-splash-screen'

// Otherwise the splash goes as soon as anything is drawn, and that is nothing but white.
void preventAutoHideAsync()

/** Uncovers the first screen. */
export const hideSplash = hide
