import { useEffect, useState } from 'react'

/** Milliseconds after the last letter. */
const TYPING_PAUSE = 250

/** What was typed, once the typing pauses; nothing as soon as the text is emptied. A server is asked for it. */
export function useSettledText(text: string, pause = TYPING_PAUSE): string {
  const [settled, setSettled] = useState(text)
  if (!text && settled) setSettled('')
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), pause)
    return () => clearTimeout(timer)
  }, [text, pause])
  return settled
}
