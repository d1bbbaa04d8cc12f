import type { File } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { PermissionsAndroid, Platform, Share } from 'react-native'
import ReactNativeBlobUtil from 'react-native-blob-util'

import { t } from '../texts/translator'
import { showAlert } from './alert'
import { bugsnagNotify } from './crashReports'
import { mimeTypeOf } from './fileKindOf'
import { fetchFile, pathOf } from './files'

const { android, fs, MediaCollection } = ReactNativeBlobUtil

const isAndroid = Platform.OS === 'android'
/** Since version 10 every application may add to the downloads; the system would refuse the permission unasked. */
const mayAddDownloads = isAndroid && Number(Platform.Version) >= 29

async function askForStorage(): Promise<boolean> {
  const permission = 'android.permission.WRITE_EXTERNAL_STORAGE'
  if (await PermissionsAndroid.check(permission)) return true
  const why = t('alert.document.android_file_storage_access')
  if ((await showAlert('', why, t('common.cancel'), t('common.ok'))) !== t('common.ok')) return false
  return (await PermissionsAndroid.request(permission)) === 'granted'
}

/** A place among the downloads that no other file has: "prices.pdf", "prices (1).pdf" … */
async function freePath(name: string, tries = 0): Promise<string> {
  const numbered = tries === 0 ? name : name.replace(/(\.[^.]*)?$/, ` (${tries})$1`)
  const path = `${fs.dirs.LegacyDownloadDir}/${numbered}`
  return (await fs.exists(path)) ? freePath(name, tries + 1) : path
}

/** Leaves a copy where the user of an Android phone looks for downloads. An iPhone offers to save what is shared. */
async function addToDownloads(file: File): Promise<void> {
  const { name } = file
  const mime = mimeTypeOf(name, file.type)
  if (mayAddDownloads) {
    await MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType: mime }, 'Download', pathOf(file))
  } else if (await askForStorage()) {
    const path = await freePath(name)
    await fs.cp(pathOf(file), path)
    await android.addCompleteDownload({ title: name, description: name, mime, path, showNotification: true })
  }
}

/**
 * Fetches a file and offers it to whatever the phone can send it with. Raises unless the server hands it out; resolves
 * also when the user sends it nowhere, or when nobody waits for it any more.
 */
export async function downloadAndShare(address: string, name: string, isWanted: () => boolean): Promise<void> {
  const file = await fetchFile(address, name)
  if (!isWanted()) return file.delete()
  if (isAndroid) {
    await addToDownloads(file).catch(bugsnagNotify)
    await shareAsync(file.uri, { mimeType: mimeTypeOf(file.name, file.type) })
  } else {
    const excludedActivityTypes = ['com.apple.UIKit.activity.CopyToPasteboard']
    await Share.share({ url: file.uri }, { excludedActivityTypes })
  }
}

/** The title heads what some applications make of it, such as an e-mail. */
export async function shareText(text: string, title?: string): Promise<void> {
  await Share.share({ message: text, title }, { subject: title, dialogTitle: title })
}
