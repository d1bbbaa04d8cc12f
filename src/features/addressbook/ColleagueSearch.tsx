/*
 * Turns what is typed into a search on the server once the typing has paused, and shows fading
 * grey bars until then. The text passes through the pause and the check of its length before
 * `Results` is mounted with it, and rows are drawn by the parent's `drawRow`.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { PagedList } from '../../ui/PagedList'
import { useSettledText } from '../../ui/useSettledText'
import type { AddressBookEntry } from './AddressBookEntry'
import { useColleagues } from './useColleagues'

/** Milliseconds after the last letter, and the letters that it takes, until the server is asked. */
const PAUSE = 800
const LEAST = 2

interface Props {
  text: string
  drawRow: (entry: AddressBookEntry) => ReactElement
}

/** What the server finds for a text, in its own order. */
export function ColleagueSearch({ text, ...results }: Props) {
  const settled = useSettledText(text, PAUSE).trim()
  // Both lengths count, because the settled text lags behind the typed one. Cutting "anna" down to
  // "a" removes the results at once, not 800 ms later; typing "an" brings them after the pause.
  const isEnough = text.trim().length >= LEAST && settled.length >= LEAST
  return isEnough ? (
    <Results query={settled} {...results} />
  ) : (
    <View>
      <Caption text={t('addressbook.searching_results')} />
      {[0.4, 0.3, 0.2].map((opacity) => (
        <View key={opacity} style={[styles.bar, { opacity }]} />
      ))}
    </View>
  )
}

/**
 * A component of its own, so that its hook, and with it the request, runs for a long enough query
 * and not before.
 */
function Results({ query, drawRow }: Omit<Props, 'text'> & { query: string }) {
  const list = useColleagues(query)
  return (
    <PagedList
      list={list}
      renderItem={drawRow}
      header={list.shown.length > 0 ? <Caption text={t('addressbook.suggested_results')} /> : undefined}
      emptyState={<EmptyState headingText={t('helpdesk.no_result')} emptyStateText={t('helpdesk.no_match')} />}
    />
  )
}

const Caption = ({ text }: { text: string }) => <AppText textStyle={styles.caption}>{text}</AppText>

const styles = StyleSheet.create({
  caption: { paddingVertical: 12, paddingHorizontal: 20, fontSize: 14, color: colors.velmoraTextGrey },
  bar: {
    height: 48,
    marginBottom: 12,
    marginHorizontal: 20,
    borderRadius: 8,
    backgroundColor: colors.velmoraBorderDarkGrey,
  },
})
