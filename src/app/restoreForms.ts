import { bugsnagNotify } from '../platform/crashReports'
import { latePicture } from '../platform/pickers'
import { restoreCopies } from '../requests/restoreCopies'
import { attachmentObject } from '../ui/attachmentObject'

/** Makes drafts of the forms that were open when the phone ended the application. Yields for whom. */
export async function restoreForms(): Promise<string[]> {
  const picture = await latePicture()
    .then((file) => file && attachmentObject(file))
    .catch(bugsnagNotify)
  return restoreCopies(picture || undefined)
}
