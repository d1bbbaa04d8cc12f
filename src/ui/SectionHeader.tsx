import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import { Heading } from './Heading'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Props {
  title: string
  /** The way to the whole of what the section shows a part of. */
  more?: false | { text: string; onPress: () => void }
  style?: StyleProp<ViewStyle>
}

/** Names a part of a screen, and leads to more of it. */
export const SectionHeader = ({ title, more, style }: Props) => (
  <View style={[styles.header, style]}>
    <Heading textStyle={styles.title}>{title}</Heading>
    {more ? (
      <Touchable role="button" aria-label={`${more.text}, ${title}`} onPress={more.onPress} style={styles.more}>
        <AppText textStyle={styles.text}>{more.text}</AppText>
        <Icons name="arrow-right" size={10} color={colors.velmoraLinkBlue} />
      </Touchable>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
  more: { minWidth: 44, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  text: { fontSize: 14, fontWeight: '600', color: colors.velmoraLinkBlue },
})
