import { createContext } from 'react'

/** Covers the screen, or uncovers it: for what a screen holds and has something running. */
export const ScreenCover = createContext<(isCovered: boolean) => void>(() => {})
