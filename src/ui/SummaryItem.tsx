import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { appStyle } from './appStyle'
import { AppText } from './AppText'

interface Props {
  heading: string
  content?: string | number | null
  /** What stands below the heading besides text, such as attachments. */
  children?: ReactNode
}

/** A heading over its content, in the summary of a request. */
export function SummaryItem({ heading, content, children }: Props) {
  return (
    <View style={styles.item}>
      <AppText textStyle={appStyle.summaryHeading}>{heading}</AppText>
      {content || content === 0 ? <AppText textStyle={appStyle.summaryContent}>{content}</AppText> : null}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ item: { paddingVertical: 8 } })
