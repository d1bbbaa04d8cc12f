import { useEffect } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

import { announceOnPhone } from '../platform/announceOnPhone'
import { AppText } from './AppText'
import { colors } from './colors'

interface Props {
  /** Nothing shows while there is none. */
  text: string | false | null | undefined
  textStyle?: StyleProp<TextStyle>
}

/** Says what is wrong, or else matters at once, as it appears: aloud to those who can't see it. */
export function AlertText({ text, textStyle }: Props) {
  useEffect(() => announceOnPhone(text), [text])
  return text ? (
    <AppText role="alert" textStyle={[styles.fault, textStyle]}>
      {text}
    </AppText>
  ) : null
}

const styles = StyleSheet.create({ fault: { marginVertical: 4, fontSize: 12, color: colors.velmoraTextRed } })
