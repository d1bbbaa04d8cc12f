/*
 * Loads the folders of the sales kit and narrows them by a search in their titles. The search text
 * is local state, and the filter runs over the loaded folders while rendering, so the server has
 * no part in it. Each folder that remains becomes a row that opens it.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'

import { saleskitActionExecute } from '../../actions/saleskit'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { t } from '../../texts/translator'
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SearchBar } from '../../ui/SearchBar'
import { salesKitContent, titleOf } from './SalesKit'
import { SalesKitFolderRow } from './SalesKitFolderRow'

/** The folders of what the company sells with. */
export default function SalesKitContainer() {
  const { call } = useCall()
  const [searchText, setSearchText] = useState('')
  const [isSearching, setIsSearching] = useState(false)
  // Capitals on both sides make the case irrelevant, and " bro " finds "Brochures". Blank input
  // becomes an empty text, which every title includes, so all folders show.
  const wanted = searchText.trim().toUpperCase()
  const content = useLoad(() => call(saleskitActionExecute, 'get_saleskitFolder').then(as(salesKitContent)))

  // Text and flag have to go together: the flag takes the cancel handler away, and text left
  // behind would go on filtering the list.
  function cancelSearch() {
    firebaseLogEvent('cancel_search_sales_kits')
    Keyboard.dismiss()
    setIsSearching(false)
    setSearchText('')
  }

  return (
    <ScreenLayout
      headerText={t('saleskit.sales_kit')}
      firebase={{ sceneName: 'sales_kit_screen', className: 'SalesKitScreen', logEvent: 'view_sales_kit_screen' }}
    >
      <SearchBar
        placeholder={t('saleskit.search_sales_kit')}
        value={searchText}
        onChangeText={setSearchText}
        onFocus={() => {
          firebaseLogEvent('focus_search_sales_kits')
          setIsSearching(true)
        }}
        onCancel={isSearching ? cancelSearch : undefined}
      />
      <LoadedList
        load={content}
        items={content.data?.folders.filter((folder) => titleOf(folder).toUpperCase().includes(wanted))}
        keyOf={({ company_saleskit_folder_id }) => String(company_saleskit_folder_id)}
        renderItem={(folder) => <SalesKitFolderRow folder={folder} />}
      />
    </ScreenLayout>
  )
}
