import { StyleSheet } from 'react-native'

import { appStyle } from '../ui/appStyle'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { SummaryItem } from '../ui/SummaryItem'

/** What kind of request it is, in its summary. */
export const TypeItem = ({ heading, type }: { heading: string; type?: string | null }) => (
  <SummaryItem heading={heading}>
    <AppText textStyle={[appStyle.summaryContent, styles.type]}>{type}</AppText>
  </SummaryItem>
)

const styles = StyleSheet.create({ type: { color: colors.velmoraFontBlue } })
