import { Platform } from 'react-native'

import { openLink } from '../platform/links'
import { t } from '../texts/translator'
import { notify } from './dialogs'

/** Opens an address outside the application, or says that nothing here can. */
export async function followLink(address: string | null | undefined): Promise<void> {
  if (!address || !(await openLink(address))) await notify(t('alert.tool_list.link_open_err'))
}

/** An iPhone asks before it calls. */
const CALL = Platform.OS === 'ios' ? 'telprompt' : 'tel'

export const callAction = (number: string): Promise<void> => followLink(`${CALL}:${number.replace(/\s/g, '')}`)

export const sendEmail = (address: string): Promise<void> => followLink(`mailto:${address}`)
