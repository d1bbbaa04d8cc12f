import { Platform } from 'react-native'

/** Phones move things outside the JavaScript thread; a browser can't. */
export const hasNativeDriver = Platform.OS !== 'web'
