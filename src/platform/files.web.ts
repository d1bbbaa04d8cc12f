import { download, downloadAsBase64 } from './download'

/** The browser saves the file; the user opens it from there. */
export function saveFile(content: Blob, name: string): void {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(content)
  link.download = name
  link.click()
}

export async function downloadAndOpen(address: string, name: string, isWanted: () => boolean): Promise<void> {
  const content = await download(address)
  if (isWanted()) saveFile(content, name)
}

export const openContent = async (base64: string, name: string): Promise<void> =>
  saveFile(await download(`data:application/octet-stream;base64,${base64}`), name)

export const readAsBase64 = downloadAsBase64

/** What the browser has saved is the user's own. */
export async function forgetFiles(): Promise<void> {}
