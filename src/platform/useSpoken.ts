import { useEffect } from 'react'

import { announce } from './announce'

/** Has a screen reader say a text as soon as it stands on the screen. A browser does so for each "alert" by itself. */
export function useSpoken(text: string | false | null | undefined): void {
  useEffect(() => {
    if (text) announce(text)
  }, [text])
}
