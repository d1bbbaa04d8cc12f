import { Directory, File, Paths } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import { Platform } from 'react-native'
import ReactNativeBlobUtil from 'react-native-blob-util'

import { bugsnagNotify } from './crashReports'
import { mimeTypeOf } from './fileKindOf'
import { inTime } from './inTime'

const READ_PERMISSION = 1

/** The folder of the files that were handed to the phone's other applications, and of nothing else. */
const handedOut = () => new Directory(Paths.document, 'opened')

/** A place for the named file in the folder for other applications. */
export function placeFor(name: string): File {
  handedOut().create({ intermediates: true, idempotent: true })
  // To an iPhone's viewer a path ends at a question mark; Android takes no path with a bracket, bar, "#" or "%".
  return new File(handedOut(), name.replace(/[?[\]|#%]/g, '_'))
}

/**
 * Where libraries leave copies in the cache: of what the user has picked, taken or cropped, and, on Android, of the
 * pictures that were shown.
 */
const COPIES = ['DocumentPicker', 'ImagePicker', 'ImageManipulator', 'image_cache']
/** The PDF viewer's copies, also of a file that is still on its way. */
const PDF_COPY = /\.pdf(\.tmp)?$/

/** Deletes the user's files at the logout: they may be about the user's health or pay. */
export async function forgetFiles(): Promise<void> {
  const copies = Paths.cache.list().filter(({ name }) => COPIES.includes(name) || PDF_COPY.test(name))
  // Android's web view leaves there what was photographed or filmed for a page. An iPhone has no such place.
  const { SDCardDir } = ReactNativeBlobUtil.fs.dirs
  const taken = SDCardDir ? [new Directory(`file://${SDCardDir}`)] : []
  for (const left of [handedOut(), ...taken, ...copies]) {
    try {
      if (left.exists) left.delete()
    } catch (error) {
      bugsnagNotify(error)
    }
  }
}

/** Where the file lies, as the phone's own system names it. */
export const pathOf = (file: File): string => decodeURIComponent(file.uri).replace('file://', '')

/** Hands the file to the phone's own viewer. Raises when there is none for its type. */
async function view(file: File): Promise<void> {
  if (Platform.OS === 'android') {
    const what = { data: file.contentUri, type: mimeTypeOf(file.name, file.type), flags: READ_PERMISSION }
    await startActivityAsync('android.intent.action.VIEW', what)
  } else {
    await ReactNativeBlobUtil.ios.openDocument(pathOf(file))
  }
}

/** Saves what stands behind the address. Raises unless the server hands it out. */
export function fetchFile(address: string, name: string): Promise<File> {
  // A browser encodes these by itself. Android refuses the address.
  const encoded = address.replace(/[\s"<>[\\\]^`{|}]/g, encodeURIComponent)
  return inTime((signal, onProgress) =>
    File.downloadFileAsync(encoded, placeFor(name), { idempotent: true, signal, onProgress }),
  )
}

/** Raises unless the server hands the file out. Resolves also when nobody waits for it any more. */
export async function downloadAndOpen(address: string, name: string, isWanted: () => boolean): Promise<void> {
  const file = await fetchFile(address, name)
  if (isWanted()) await view(file)
  else file.delete()
}

export async function openContent(base64: string, name: string): Promise<void> {
  const file = placeFor(name)
  file.write(base64, { encoding: 'base64' })
  await view(file)
}

export const readAsBase64 = (uri: string): Promise<string> => new File(uri).base64()
