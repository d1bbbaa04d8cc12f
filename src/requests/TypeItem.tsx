/*
 * Shows a request's type with its heading, in a colour that the caller may choose.
 */
import { appStyle } from '../ui/appStyle'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { SummaryItem } from '../ui/SummaryItem'

interface Props {
  heading: string
  type?: string | null
  /**
   * Link blue stands in only when this is undefined.
   */
  color?: string
}

/** What kind of request it is, in its summary. */
export const TypeItem = ({ heading, type, color = colors.velmoraLinkBlue }: Props) => (
  <SummaryItem heading={heading}>
    <AppText textStyle={[appStyle.summaryContent, { color }]}>{type}</AppText>
  </SummaryItem>
)
