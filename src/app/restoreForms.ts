import { bugsnagNotify } from '../platform/crashReports'
import { latePicture } from '../platform/pickers'
import { restoreCopies } from '../requests/draftStore'
import { attachmentObject } from '../ui/attachmentObject'
import { tellKept } from './tellKept'

/** Makes drafts of the forms that were open when the phone ended the application, and says so. */
export async function restoreForms(): Promise<void> {
  const picture = await latePicture()
    .then((file) => file && attachmentObject(file))
    .catch(bugsnagNotify)
  tellKept(await restoreCopies(picture || undefined))
}
