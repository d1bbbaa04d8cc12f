import type { ReactNode } from 'react'

import { t } from '../../texts/translator'
import { ColleagueList } from './ColleagueList'

/** The colleagues that were starred on this device. */
export const AddressListFavouriteContainer = ({ tabBar }: { tabBar: ReactNode }) => (
  <ColleagueList
    favouritesOnly
    title={t('addressbook.favourite_nav')}
    screen="address_book_favourite_screen"
    tabBar={tabBar}
  />
)
