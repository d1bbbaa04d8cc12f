import { useState } from 'react'
import { FlatList } from 'react-native'

import { addressBookActionExecute } from '../../actions/addressBook'
import { isSame } from '../../api/byValue'
import { list } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { EmptyState } from '../../ui/EmptyState'
import { ListRow } from '../../ui/ListRow'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SearchBar } from '../../ui/SearchBar'
import { useSettledText } from '../../ui/useSettledText'
import { type AddressBookEntry, addressBookEntry } from '../addressbook/AddressBookEntry'

/** Everybody in the address book but the user. */
export default function OutOfOfficeSelectEmployeeContainer({
  onPress,
}: {
  onPress: (colleague: AddressBookEntry) => void
}) {
  const scene = useScene()
  const { busy, call } = useCall()
  const ownId = useAppSelector((state) => state.authReducer.employment_info_id)
  const { data, failure, reload } = useLoad(() =>
    call(addressBookActionExecute, 'get_addressList', { queryString: '' }).then(as(list(addressBookEntry))),
  )
  const [search, setSearch] = useState('')
  // A company may have thousands of people: the list follows when the typing pauses.
  const wanted = useSettledText(search).trim().toLowerCase()

  function changeSearch(text: string) {
    setSearch(text)
    if (!text) firebaseLogEvent('click_close_search_bar_helpdesk_category_screen')
  }

  const found = data?.filter(
    ({ employment_info_id, name }) => !isSame(employment_info_id, ownId) && name.toLowerCase().includes(wanted),
  )

  return (
    <ScreenLayout
      headerText={t('profile.my_ooo.title_select_employee')}
      busy={busy}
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
      <FlatList
        data={found}
        keyExtractor={({ employment_info_id }) => String(employment_info_id)}
        renderItem={({ item }) => (
          <ListRow
            title={item.name}
            description={[item.functional_title, item.organisation].filter(Boolean).join(' •  ')}
            onPress={() => {
              onPress(item)
              scene.close()
            }}
          />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={
          found ? (
            <EmptyState
              imageUri={require('../../resources/assets/No_Internet.png')}
              headingText={t('profile.my_ooo.search_no')}
              emptyStateText={t('profile.my_ooo.search_empty')}
            />
          ) : null
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      />
    </ScreenLayout>
  )
}
