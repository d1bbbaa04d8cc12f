import { View } from 'react-native'

import { colors } from './colors'

interface Props {
  width: number
  height?: number
}

/** A grey bar that holds the place of a text while it loads. */
export const Placeholder = ({ width, height = 14 }: Props) => (
  <View
    aria-hidden
    style={{ width, height, borderRadius: height / 2, backgroundColor: colors.velmoraBackgroundGrey }}
  />
)
