import { askOnPage } from './pageDialog'

/** Only its button closes it; resolves when it is tapped. */
export const showAlert = (title: string, message: string, button: string): Promise<void> =>
  askOnPage({ title, message, buttons: [{ text: button, value: undefined }] })
