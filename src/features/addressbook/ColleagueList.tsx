import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { catchSecondTap } from '../../platform/taps'
import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { Heading } from '../../ui/Heading'
import { LoadFailure } from '../../ui/LoadFailure'
import { PagedList } from '../../ui/PagedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useHeaderSearch } from '../../ui/useHeaderSearch'
import { type AddressBookEntry, inSections } from './AddressBookEntry'
import { AddressBookRow } from './AddressBookRow'
import { ColleagueSearch } from './ColleagueSearch'
import { useFavourites } from './favourites'
import { useDirectory } from './useDirectory'
import { type UserAction, useUserActions } from './useUserActions'

interface Props {
  title: string
  /** Shows only the starred colleagues. */
  favouritesOnly?: boolean
  /** Ends the names of the events that the actions log. */
  screen: string
  /** Stands at the foot of the screen. */
  tabBar?: ReactNode
}

/** The company's directory, or what the user has starred of it, from A to Z. */
export function ColleagueList({ title, favouritesOnly, screen, tabBar }: Props) {
  const favourites = useFavourites()
  const actions = useUserActions(screen)
  const list = useDirectory(favouritesOnly)
  /** The colleague whose row is open, and what was searched for when it was opened. */
  const [expanded, setExpanded] = useState<{ key: string; text: string }>()
  const search = useHeaderSearch({
    placeholder: t('addressbook.search'),
    onOpen: () => firebaseLogEvent('click_search_address_book_screen'),
    onCancel() {
      firebaseLogEvent('click_cancel_address_book_screen')
      if (!favouritesOnly) list.refresh()
    },
  })

  function handleUserAction(action: UserAction, entry: AddressBookEntry) {
    if (action === 'info') search.close()
    return actions.handleUserAction(action, entry)
  }

  const drawRow = (entry: AddressBookEntry) => (
    <AddressBookRow
      entry={entry}
      expanded={expanded?.key === list.keyOf(entry) && expanded.text === search.text}
      onPress={() => {
        setExpanded({ key: list.keyOf(entry), text: search.text })
        // Where a row above closes, the buttons of this one move up.
        catchSecondTap()
      }}
      handleUserAction={handleUserAction}
    />
  )

  function directory() {
    if (favouritesOnly && favourites.state === 'unreadable') {
      return <LoadFailure message={t('common.please_retry')} onRetry={favourites.readAgain} />
    }
    if (favouritesOnly && favourites.state === 'unread') return null
    const sections = inSections(favouritesOnly ? list.shown.filter(({ name }) => search.finds(name)) : list.shown)
    const titles = new Map(sections.map(({ title, entries }) => [entries[0], title]))
    return (
      <PagedList
        list={{ ...list, shown: sections.flatMap(({ entries }) => entries) }}
        renderItem={(entry) => (
          <>
            {titles.has(entry) ? <Heading textStyle={styles.letter}>{titles.get(entry)}</Heading> : null}
            {drawRow(entry)}
          </>
        )}
      />
    )
  }

  const isCovered = search.isOpen && !favouritesOnly
  return (
    <ScreenLayout
      headerText={title}
      search={search}
      busy={actions.busy}
      firebase={{
        sceneName: 'address_book_screen',
        className: 'AddressBookScreen',
        logEvent: 'view_address_book_screen',
      }}
    >
      {/* The place in the directory is kept while what the server finds lies above it. The favourites are at hand. */}
      <View style={isCovered ? styles.covered : styles.page}>{directory()}</View>
      {isCovered ? <ColleagueSearch text={search.text} drawRow={drawRow} /> : null}
      {search.isOpen ? null : tabBar}
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  covered: { display: 'none' },
  letter: {
    paddingVertical: 6,
    paddingHorizontal: 20,
    fontSize: 14,
    fontWeight: '700',
    color: colors.velmoraTextGrey,
    backgroundColor: colors.velmoraBackgroundGrey,
  },
})
