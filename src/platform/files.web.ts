import { download, downloadAsBase64 } from './download'

/** The browser saves the file; the user opens it from there. */
export function saveFile(content: Blob, name: string): void {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(content)
  link.download = name
  link.click()
}

/** Raises unless the server hands the file out. */
export const downloadAndOpen = async (address: string, name: string): Promise<void> =>
  saveFile(await download(address), name)

export const openContent = (base64: string, name: string): Promise<void> =>
  downloadAndOpen(`data:application/octet-stream;base64,${base64}`, name)

export const readAsBase64 = downloadAsBase64

/** What the browser has saved is the user's own. */
export async function forgetFiles(): Promise<void> {}
