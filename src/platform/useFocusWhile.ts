import type { RefObject } from 'react'
import type { View } from 'react-native'

type UseFocusWhile = (isCovering: boolean, cover: RefObject<View | null>, isReady?: boolean) => void

/** A phone's screen reader finds by itself what has just appeared. */
export const useFocusWhile: UseFocusWhile = () => {}
