import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { appStyle } from './appStyle'
import { AppText } from './AppText'
import { colors } from './colors'

interface Props {
  heading: string
  content?: string | number | null
  contentColor?: string
  /** What stands below the heading besides text, such as attachments. */
  children?: ReactNode
}

/** A heading over its content, in the summary of a request. */
export function SummaryItem({ heading, content, contentColor = colors.velmoraBlack, children }: Props) {
  return (
    <View style={styles.item}>
      <AppText textStyle={appStyle.summaryHeading}>{heading}</AppText>
      {content || content === 0 ? (
        <AppText textStyle={[appStyle.summaryContent, { color: contentColor }]}>{content}</AppText>
      ) : null}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ item: { paddingVertical: 8 } })
