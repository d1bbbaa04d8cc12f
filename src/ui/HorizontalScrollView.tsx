import type { Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>
}

/** A row that scrolls sideways. Some browsers would have the Tab key stop at it, besides what it holds. */
export const HorizontalScrollView = (props: Props) => (
  <ScrollView horizontal tabIndex={-1} showsHorizontalScrollIndicator={false} {...props} />
)
