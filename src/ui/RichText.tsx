/*
 * Turns marked-up text into native views, block by block as `readMarkup` splits it. A picture goes
 * to `TextPicture`, which draws nothing until it knows the size; any other block becomes a line
 * with its mark, if it has one, beside a selectable text. Each run in that text goes to `Run`,
 * which lays the run's own formatting over the base style of the block.
 */
import { useEffect, useState } from 'react'
import { Image, Platform, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import { followLink } from './followLink'
import { LinkedText } from './LinkedText'
import { Picture } from './Picture'
import { readMarkup, type TextRun } from './readMarkup'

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
          <AppText
            selectable
            role={isHeading ? 'heading' : undefined}
            textStyle={[styles.text, styles.runs, textStyle]}
          >
            {runs.map((run, place) => (
              <Run key={place} {...run} base={[styles.text, textStyle, isHeading && styles.bold]} />
            ))}
          </AppText>
        </View>
      )
    })}
  </View>
)

function Run({ text, bold, italic, underline, strike, href, base }: TextRun & { base: StyleProp<TextStyle> }) {
  // Both lines share one style property, where a later value would replace an earlier one, so
  // underline and strike together have to become "underline line-through".
  const lines = [underline && ('underline' as const), strike && ('line-through' as const)].filter((line) => line)
  // Only formatting that is set gets a key. A plain run in a heading thus leaves the bold of
  // `base` alone.
  const style: TextStyle = {
    ...(bold && { fontWeight: '700' }),
    // The application's own font has no slanted letters, and an iPhone makes up none.
    ...(italic && { fontStyle: 'italic', ...(Platform.OS === 'ios' && { fontFamily: 'System' }) }),
    ...(lines.length > 0 && { textDecorationLine: lines.length > 1 ? 'underline line-through' : lines[0] || 'none' }),
  }
  if (!href) return <LinkedText text={text} textStyle={[base, style]} linkStyle={[base, style, styles.link]} />
  return (
    <AppText role="link" onPress={() => void followLink(href)} textStyle={[base, style, styles.link]}>
      {text}
    </AppText>
  )
}

/** In its own size, as far as there is room. */
function TextPicture({ uri, label }: { uri: string; label: string }) {
  // Stays undefined while the picture is measured and when that fails; the picture is then left
  // out without a gap.
  const [size, setSize] = useState<{ width: number; height: number }>()
  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => setSize({ width, height }),
      () => {},
    )
  }, [uri])
  if (!size) return null
  // Shrinks but never grows beyond its own width: 800 by 400 in a column of 360 is drawn 360 by
  // 180, while 200 by 100 keeps its size.
  return (
    <Picture
      source={uri}
      label={label}
      style={[styles.picture, { maxWidth: size.width, aspectRatio: size.width / size.height }]}
    />
  )
}

const styles = StyleSheet.create({
  blocks: { gap: 6 },
  line: { flexDirection: 'row', gap: 6 },
  text: { fontSize: 14, lineHeight: 20 },
  runs: { flex: 1, minWidth: 0 },
  bold: { fontWeight: '700' },
  link: { textDecorationLine: 'underline', color: colors.velmoraLinkBlue },
  picture: { width: '100%', maxHeight: 320, borderRadius: 6 },
})
