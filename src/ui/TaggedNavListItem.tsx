/*
 * Builds the tag as the left part of a `ListRow` and passes everything else through to that row.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { AppText } from './AppText'
import { ListRow } from './ListRow'

/**
 * `left` is left out because the tag takes that place.
 */
interface Props extends Omit<ComponentProps<typeof ListRow>, 'left'> {
  tag: { text: string; color: string; backgroundColor: string }
}

/** A row that leads somewhere, with a short coloured word before its text. */
export function TaggedNavListItem({ tag, ...row }: Props) {
  // What remains after `text` is a style already: `color` and `backgroundColor`.
  const { text, ...look } = tag
  return <ListRow iconName="arrow-right" left={<AppText textStyle={[styles.tag, look]}>{text}</AppText>} {...row} />
}

const styles = StyleSheet.create({
  tag: { minWidth: 36, padding: 6, borderRadius: 2, overflow: 'hidden', fontSize: 12, textAlign: 'center' },
})
