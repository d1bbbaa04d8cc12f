import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { appStyle } from './appStyle'
import { AppText } from './AppText'

interface Props {
  title?: string
  value?: string | number | null
  /** What belongs to the value, such as attachments. */
  children?: ReactNode
}

/** A title over its value, in a record or a form that only shows it. */
export function TitleValueRow({ title, value, children }: Props) {
  return (
    <View style={styles.row}>
      {title ? <AppText textStyle={appStyle.formDefaultHeading}>{title}</AppText> : null}
      {value || value === 0 ? <AppText textStyle={styles.value}>{value}</AppText> : null}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { paddingVertical: 12, gap: 4 },
  value: { fontSize: 14 },
})
