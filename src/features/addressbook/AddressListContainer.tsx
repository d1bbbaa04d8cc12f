/*
 * Gives the shared list what it needs for the whole directory; without a tab bar it works as well.
 */
import type { ReactNode } from 'react'

import { t } from '../../texts/translator'
import { ColleagueList } from './ColleagueList'

/** Everybody in the company. */
const AddressListContainer = ({ tabBar }: { tabBar?: ReactNode }) => (
  <ColleagueList title={t('addressbook.list_header')} screen="address_book_screen" tabBar={tabBar} />
)
export default AddressListContainer
