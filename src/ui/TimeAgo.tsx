import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import { AppText } from './AppText'
import { relativeTime } from './relativeTime'

interface Props {
  /** As the server writes it, in local time: "2023-11-16 08:30:00". */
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

  if (!time) return null
  return <AppText textStyle={textStyle}>{relativeTime(dayjs(time).valueOf(), now, hideAgo)}</AppText>
}
