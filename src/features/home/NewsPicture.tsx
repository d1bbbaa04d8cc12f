import { useState } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'

import { Picture } from '../../ui/Picture'
import type { NewsItem } from './news'

interface Props {
  item: NewsItem
  style: StyleProp<ImageStyle>
}

/** The picture of an article; ours for one that has none, or none that can be loaded. */
export function NewsPicture({ item, style }: Props) {
  const [hasFailed, setHasFailed] = useState(false)
  const source = item.header_image && !hasFailed ? item.header_image : require('../../resources/assets/news.png')
  return <Picture source={source} onError={() => setHasFailed(true)} resizeMode="cover" style={style} />
}
