import { download, downloadAsBase64 } from './download'

/** The browser saves the file; the user opens it from there. Raises unless the server hands it out. */
export async function downloadAndOpen(address: string, name: string): Promise<void> {
  const content = await download(address)
  const link = document.createElement('a')
  link.href = URL.createObjectURL(content)
  link.download = name
  link.click()
}

export const openContent = (base64: string, name: string): Promise<void> =>
  downloadAndOpen(`data:application/octet-stream;base64,${base64}`, name)

export const readAsBase64 = downloadAsBase64

/** What the browser has saved is the user's own. */
export async function forgetFiles(): Promise<void> {}
