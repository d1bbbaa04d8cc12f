import { t } from '../texts/translator'
import { showAlert } from './alert'
import { download } from './download'
import { saveFile } from './files.web'

const isAbort = (error: unknown) => error instanceof DOMException && error.name === 'AbortError'

/**
 * Whether the browser has offered to share something. Many can't, and some won't when the user's tap is too long ago.
 */
const offer = async (what: ShareData): Promise<boolean> => {
  if (!navigator.canShare?.(what)) return false
  try {
    await navigator.share(what)
    return true
  } catch (error) {
    return isAbort(error)
  }
}

/** Hands a file to what the device can send it with, or saves it. */
export async function offerFile(content: Blob, name: string, title?: string): Promise<void> {
  const files = [new File([content], name, { type: content.type })]
  if (!(await offer({ files, title }))) saveFile(content, name)
}

/** Raises unless the server hands the file out. */
export async function downloadAndShare(address: string, name: string, isWanted: () => boolean): Promise<void> {
  const content = await download(address)
  if (isWanted()) await offerFile(content, name)
}

/** Where the browser can't share, the text is ready to be pasted. */
export async function shareText(text: string, title?: string): Promise<void> {
  if (await offer({ text, title })) return
  const isCopied = await navigator.clipboard?.writeText(text).then(
    () => true,
    () => false,
  )
  await showAlert(isCopied ? t('common.copied') : '', text, t('common.ok'))
}
