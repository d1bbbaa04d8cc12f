import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { saveToContacts } from '../../platform/contacts'
import { bugsnagNotify } from '../../platform/crashReports'
import { device } from '../../platform/device'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { callAction, sendEmail } from '../../ui/followLink'
import type { AddressBookEntry } from './AddressBookEntry'
import { toggleFavourite } from './favourites'

/** What analytics calls each thing that can be done with a colleague. */
const EVENTS = { contact_number: 'call', email: 'email', save: 'save', info: 'info', favourite: 'favourite' }

export type UserAction = keyof typeof EVENTS

async function save({ name, work_contact, profile_picture }: AddressBookEntry): Promise<void> {
  const isAllowed = await saveToContacts({
    name,
    phone: work_contact.contact_number,
    email: work_contact.email,
    picture: profile_picture,
  })
  if (isAllowed) return
  const isPhoneOfApple = device.platform === 'ios'
  await notify(
    t('common.error'),
    t(isPhoneOfApple ? 'alert.addressbook.permission_denied_err' : 'alert.addressbook.android_contact_access'),
  )
}

/**
 * Calls a colleague, writes, saves or stars them, or shows more of them. `screen` ends the names of the events; it is
 * `busy` until the phone's form for a new contact has closed.
 */
export function useUserActions(screen: string) {
  const { busy, track } = useCall()

  const actions: Record<UserAction, (entry: AddressBookEntry) => void | Promise<void>> = {
    contact_number: ({ work_contact }) => callAction(work_contact.contact_number),
    email: ({ work_contact }) => sendEmail(work_contact.email),
    save: (entry) => track(save(entry)),
    info: (userDetails) => open('UserDetailsContainer', { userDetails }),
    favourite: ({ employment_info_id }) => toggleFavourite(String(employment_info_id)),
  }

  async function handleUserAction(action: UserAction, entry: AddressBookEntry): Promise<void> {
    firebaseLogEvent(`click_${EVENTS[action]}_${screen}`)
    try {
      await actions[action](entry)
    } catch (error) {
      bugsnagNotify(error)
      await notify(t('common.error'), t('common.please_retry'))
    }
  }

  return { busy, handleUserAction }
}
