import { useEffect, useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import { AppText } from './AppText'
import { relativeTime } from './relativeTime'
import { timeOf } from './timeOf'

interface Props {
  /** As the server writes it. */
  time?: string | null
  /** "3 hours" in place of "3 hours ago". */
  hideAgo?: boolean
  textStyle?: StyleProp<TextStyle>
}

export function TimeAgo({ time, hideAgo, textStyle }: Props) {
  const [now, setNow] = useState(Date.now)

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 60_000)
    return () => clearInterval(timer)
  }, [])

  const moment = timeOf(time)
  return moment.isValid() ? (
    <AppText textStyle={textStyle}>{relativeTime(moment.valueOf(), now, hideAgo)}</AppText>
  ) : null
}
