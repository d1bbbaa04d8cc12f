import { Dimensions, Platform, useWindowDimensions } from 'react-native'

const window = Dimensions.get('window')

/** On a large screen the browser shows the application in a frame as wide as a phone. */
const WIDEST_IN_BROWSER = 500
const FRAME = 430

const widthIn = (window: { width: number }) =>
  Platform.OS === 'web' && window.width > WIDEST_IN_BROWSER ? FRAME : window.width

/** The application's own size when it started; turning the device doesn't change it. */
export const width = widthIn(window)
export const height = window.height

/** The application's own width as it is now. */
export const useWidth = (): number => widthIn(useWindowDimensions())
