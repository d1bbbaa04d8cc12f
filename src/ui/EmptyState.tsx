import { useEffect } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'

import { announce } from '../platform/announce'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'

interface Props {
  imageUri?: ImageSourcePropType
  headingText?: string
  emptyStateText?: string
}

/** Fills the place of a list that has nothing to show. */
export function EmptyState({ imageUri, headingText, emptyStateText = t('empty_state.requests') }: Props) {
  // It may be all that a search brings.
  useEffect(() => announce([headingText, emptyStateText].filter(Boolean).join('. ')), [headingText, emptyStateText])
  return (
    <View style={styles.page}>
      <Image
        source={imageUri ?? require('../resources/assets/empty_placeholder.png')}
        resizeMode="contain"
        style={styles.picture}
        alt=""
      />
      {headingText ? <AppText textStyle={styles.heading}>{headingText}</AppText> : null}
      <AppText textStyle={styles.text}>{emptyStateText}</AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24, paddingHorizontal: 25 },
  picture: { width: 180, height: 180 },
  heading: { marginTop: 12, fontSize: 18, fontWeight: '700', textAlign: 'center' },
  text: { marginTop: 24, fontWeight: '600', textAlign: 'center', color: colors.velmoraTagFontGrey },
})
