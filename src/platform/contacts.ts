import { ContactTypes, presentFormAsync, requestPermissionsAsync } from 'expo-contacts/legacy'
import { ImageManipulator } from 'expo-image-manipulator'

import { briefly } from './briefly'
import { bugsnagNotify } from './crashReports'
import { fetchFile } from './files'

export interface NewContact {
  name: string
  phone?: string
  email?: string
  /** Where the picture lies. */
  picture?: string
}

/** Android hands a form no more than a megabyte. */
const WIDTH = 300

async function smallCopyOf(picture: string): Promise<string> {
  const { uri } = await fetchFile(picture, 'contact')
  const small = await ImageManipulator.manipulate(uri).resize({ width: WIDTH }).renderAsync()
  return (await small.saveAsync()).uri
}

/**
 * Opens the phone's form for a new contact, filled in, for the user to save or to leave. False where they don't let the
 * application at their contacts.
 */
export async function saveToContacts({ name, phone, email, picture }: NewContact): Promise<boolean> {
  if (!(await requestPermissionsAsync()).granted) return false
  const uri = picture && (await briefly(smallCopyOf(picture).catch(bugsnagNotify)))
  // The library's newer function loses the name on Android.
  const contact = {
    contactType: ContactTypes.Person,
    name,
    firstName: name,
    phoneNumbers: phone ? [{ label: 'mobile', number: phone }] : [],
    emails: email ? [{ label: 'work', email }] : [],
    ...(uri && { image: { uri } }),
  }
  await presentFormAsync(null, contact, { isNew: true })
  return true
}
