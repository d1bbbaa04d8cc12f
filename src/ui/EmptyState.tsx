/*
 * Centres a picture, an optional heading and a text, and passes the same words to announce on
 * mounting and whenever either text changes. A missing heading is filtered out before joining, so
 * "No results" and "Try again" become "No results. Try again", while the text alone gets no
 * leading stop.
 */
import { useEffect } from 'react'
import { type ImageRequireSource, StyleSheet, View } from 'react-native'

import { announce } from '../platform/announce'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { Picture } from './Picture'

/**
 * Nothing is required: without props the placeholder picture and the translated text about
 * requests appear.
 */
interface Props {
  imageUri?: ImageRequireSource
  headingText?: string
  emptyStateText?: string
}

/** Fills the place of a list that has nothing to show. */
export function EmptyState({ imageUri, headingText, emptyStateText = t('empty_state.requests') }: Props) {
  // It may be all that a search brings.
  useEffect(() => announce([headingText, emptyStateText].filter(Boolean).join('. ')), [headingText, emptyStateText])
  return (
    <View style={styles.page}>
      <Picture source={imageUri ?? require('../resources/assets/empty_placeholder.png')} size={180} />
      {headingText ? <AppText textStyle={styles.heading}>{headingText}</AppText> : null}
      <AppText textStyle={styles.text}>{emptyStateText}</AppText>
    </View>
  )
}

/**
 * flexGrow lets the page fill a taller flex parent, which leaves room to centre in.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24, paddingHorizontal: 25 },
  heading: { marginTop: 12, fontSize: 18, fontWeight: '700', textAlign: 'center' },
  text: { marginTop: 24, fontWeight: '600', textAlign: 'center', color: colors.velmoraTagFontGrey },
})
