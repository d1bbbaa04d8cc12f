import { Platform } from 'react-native'

import { openLink } from '../platform/links'
import { t } from '../texts/translator'
import { notify } from './dialogs'

/** Opens an address outside the application, or says that nothing here can. */
export async function followLink(address: string | null | undefined): Promise<void> {
  if (!address || !(await openLink(address))) await notify(t('alert.tool_list.link_open_err'))
}

export async function callAction(number: string): Promise<void> {
  // "#" would end the address, and leave out an extension.
  const digits = number.replace(/\s/g, '').replaceAll('#', '%23')
  // An iPhone asks before it calls, and takes a "Cancel" for a failure.
  if (Platform.OS === 'ios') await openLink(`telprompt:${digits}`)
  else await followLink(`tel:${digits}`)
}

/** Nothing in the address can add a further reader or a text. */
export const sendEmail = (address: string): Promise<void> =>
  followLink(`mailto:${encodeURIComponent(address).replaceAll('%40', '@')}`)
