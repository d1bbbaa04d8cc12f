import { useSyncExternalStore } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import { AppText } from './AppText'
import { relativeTime } from './relativeTime'
import { timeOf } from './timeOf'

const MINUTE = 60_000
const listeners = new Set<() => void>()
let timer: ReturnType<typeof setInterval> | undefined

/** One clock for all times: a long list shows hundreds of them. */
function onMinute(listener: () => void): () => void {
  if (listeners.size === 0) timer = setInterval(() => listeners.forEach((tell) => tell()), MINUTE)
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
    if (listeners.size === 0) clearInterval(timer)
  }
}

interface Props {
  /** As the server writes it. */
  time?: string | null
  /** "3 hours" in place of "3 hours ago". */
  hideAgo?: boolean
  textStyle?: StyleProp<TextStyle>
}

export function TimeAgo({ time, hideAgo, textStyle }: Props) {
  const moment = timeOf(time)
  const words = useSyncExternalStore(onMinute, () =>
    moment.isValid() ? relativeTime(moment.valueOf(), Date.now(), hideAgo) : '',
  )
  return words ? <AppText textStyle={textStyle}>{words}</AppText> : null
}
