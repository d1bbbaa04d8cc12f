/*
 * Puts a tab bar under one of two lists and reports to analytics which one is shown. The selected
 * tab isn't state here but the `index` prop: a tap starts the scene anew with the other number,
 * and the page, the selection and the events follow from it.
 */
import { useEffect } from 'react'

import { firebaseLogEvent, firebaseSetCurrentScreen } from '../../platform/analytics'
import { startAnew } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { TabBar } from '../../ui/TabBar'
import { useScreenView } from '../../ui/useScreenView'
import AddressListContainer from './AddressListContainer'
import { AddressListFavouriteContainer } from './AddressListFavouriteContainer'

/**
 * The place in this list is the tab's index, so its order must match that of the tabs drawn below.
 */
const TABS = [
  { className: 'DirectoryScreen', event: 'click_address_book_directory' },
  { className: 'FavouriteScreen', event: 'click_address_book_favourite' },
] as const

/** The address book: everybody, and the user's favourites. A tap on a tab shows its list as new. */
export default function NavBarAddressListContainer({ index = 0 }: { index?: 0 | 1 }) {
  useScreenView({
    sceneName: 'nav_bar_address_list_container',
    className: 'NavBarAddressListContainer',
    logEvent: 'view_nav_bar_address_list_container',
  })
  // Runs on mounting and again when the index changes.
  useEffect(() => {
    firebaseSetCurrentScreen('address_book', TABS[index].className)
    firebaseLogEvent(TABS[index].event)
  }, [index])

  const Page = index === 1 ? AddressListFavouriteContainer : AddressListContainer
  return (
    <Page
      tabBar={
        <TabBar
          tabs={[
            { iconName: 'contact-card', label: t('addressbook.contacts_nav') },
            { iconName: 'star-outline', label: t('addressbook.favourite_nav') },
          ]}
          selected={index}
          onSelect={(tab) => startAnew({ index: tab })}
        />
      }
    />
  )
}
