import { useEffect } from 'react'

import { speak } from './speak'

/** Has a screen reader say a text as soon as it stands on the screen. */
export function useSpoken(text: string | false | null | undefined): void {
  useEffect(() => speak(text), [text])
}
