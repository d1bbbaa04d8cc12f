import { useEffect, useState } from 'react'
import { Image, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import { followLink } from './followLink'
import { LinkedText } from './LinkedText'
import { readMarkup, type TextRun } from './markup'

interface Props {
  text: string
  textStyle?: StyleProp<TextStyle>
}

/** A text with formatting, pictures and web links in it, whoever has written it. */
export const RichText = ({ text, textStyle }: Props) => (
  <View style={styles.blocks}>
    {readMarkup(text).map((block, index) => {
      if (block.kind === 'picture') return <TextPicture key={index} uri={block.src} label={block.alt} />
      const { mark, isHeading, runs } = block
      return (
        <View key={index} style={styles.line}>
          {mark ? <AppText textStyle={[styles.text, textStyle]}>{mark}</AppText> : null}
          <AppText selectable textStyle={[styles.text, styles.runs, textStyle, isHeading && styles.bold]}>
            {runs.map((run, place) => (
              <Run key={place} {...run} base={[styles.text, textStyle]} />
            ))}
          </AppText>
        </View>
      )
    })}
  </View>
)

function Run({ text, bold, italic, underline, strike, href, base }: TextRun & { base: StyleProp<TextStyle> }) {
  const lines = [underline && ('underline' as const), strike && ('line-through' as const)].filter((line) => line)
  const style: TextStyle = {
    ...(bold && { fontWeight: '700' }),
    ...(italic && { fontStyle: 'italic' }),
    ...(lines.length > 0 && { textDecorationLine: lines.length > 1 ? 'underline line-through' : lines[0] || 'none' }),
  }
  if (!href) return <LinkedText text={text} textStyle={[base, style]} linkStyle={[base, style, styles.link]} />
  return (
    <AppText role="link" onPress={() => void followLink(href)} textStyle={[base, style, styles.link]}>
      {text}
    </AppText>
  )
}

/** As wide as there is room, as high as it then has to be. */
function TextPicture({ uri, label }: { uri: string; label: string }) {
  const [ratio, setRatio] = useState<number>()
  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => setRatio(width / height),
      () => {},
    )
  }, [uri])
  if (!ratio) return null
  return <Image source={{ uri }} role="img" aria-label={label} style={[styles.picture, { aspectRatio: ratio }]} />
}

const styles = StyleSheet.create({
  blocks: { gap: 6 },
  line: { flexDirection: 'row', gap: 6 },
  text: { fontSize: 14, lineHeight: 20 },
  runs: { flex: 1, minWidth: 0 },
  bold: { fontWeight: '700' },
  link: { textDecorationLine: 'underline', color: colors.velmoraLinkBlue },
  picture: { width: '100%', borderRadius: 6 },
})
