/*
 * Lets the user search the address book and pick one colleague, who is handed to the scene that
 * opened this one. The typed text is held in `search`, and a settled, trimmed copy of it drives
 * `useColleagues`, whose paged result fills the list. The user's own entry is filtered out by id.
 */
import { useState } from 'react'

import { isSame } from '../../api/byValue'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { EmptyState } from '../../ui/EmptyState'
import { ListRow } from '../../ui/ListRow'
import { PagedList } from '../../ui/PagedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SearchBar } from '../../ui/SearchBar'
import { useSettledText } from '../../ui/useSettledText'
import type { AddressBookEntry } from '../addressbook/AddressBookEntry'
import { useColleagues } from '../addressbook/useColleagues'

/** Everybody in the address book but the user. */
export default function OutOfOfficeSelectEmployeeContainer({
  onPress,
}: {
  /**
   * Receives the whole entry, as the caller needs the id for its request and the name for display.
   */
  onPress: (colleague: AddressBookEntry) => void
}) {
  const scene = useScene()
  const ownId = useAppSelector((state) => state.authReducer.employment_info_id)
  const [search, setSearch] = useState('')
  // The input shows `search` at once, while the query follows the settled text. Trimming makes `
  // Ann ` and `Ann` the same query.
  const list = useColleagues(useSettledText(search).trim(), {
    // Compares ids rather than names, so a colleague who shares the user's name still appears.
    shows: ({ employment_info_id }) => !isSame(employment_info_id, ownId),
  })

  // An empty text counts as closing the search, whether it was cleared in one go or deleted letter
  // by letter.
  function changeSearch(text: string) {
    setSearch(text)
    if (!text) firebaseLogEvent('click_close_search_bar_helpdesk_category_screen')
  }

  return (
    <ScreenLayout
      headerText={t('profile.my_ooo.title_select_employee')}
      firebase={{
        sceneName: 'my_ooo_screen',
        className: 'MyOutOfOfficeSelectEmployeeScreen',
        logEvent: 'view_my_ooo_select_employee_screen',
      }}
    >
      <SearchBar
        placeholder={t('profile.my_ooo.search_employee')}
        value={search}
        onChangeText={changeSearch}
        onFocus={() => firebaseLogEvent('click_focus_search_bar_helpdesk_category_screen')}
      />
      <PagedList
        list={list}
        renderItem={(colleague) => (
          <ListRow
            title={colleague.name}
            description={[colleague.functional_title, colleague.organisation].filter(Boolean).join(' •  ')}
            onPress={() => {
              // The choice is handed over before the scene closes, so the form beneath already has
              // it when it shows again.
              onPress(colleague)
              scene.close()
            }}
          />
        )}
        emptyState={
          <EmptyState
            imageUri={require('../../resources/assets/No_Internet.png')}
            headingText={t('profile.my_ooo.search_no')}
            emptyStateText={t('profile.my_ooo.search_empty')}
          />
        }
      />
    </ScreenLayout>
  )
}
