import { useState } from 'react'
import { Image, type ImageStyle, type StyleProp } from 'react-native'

import type { NewsItem } from './news'

interface Props {
  item: NewsItem
  style: StyleProp<ImageStyle>
}

/** The picture of an article; ours for one that has none, or none that can be loaded. */
export function NewsPicture({ item, style }: Props) {
  const [hasFailed, setHasFailed] = useState(false)
  const source =
    item.header_image && !hasFailed ? { uri: item.header_image } : require('../../resources/assets/news.png')
  return <Image source={source} onError={() => setHasFailed(true)} resizeMode="cover" style={style} alt="" />
}
