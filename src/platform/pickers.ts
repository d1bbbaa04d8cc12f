import { getDocumentAsync } from 'expo-document-picker'
import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'

/** A file that the user has picked, on its way into an attachment. */
export interface PickedFile {
  uri: string
  name: string
  /** Such as "image/jpeg". */
  type: string
  size: number
  /** The whole file as base64, where the picker has read it already. */
  content?: string
}

const DOCUMENTS = [
  'image/*',
  'application/pdf',
  'application/msword',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.ms-outlook',
  'application/vnd.sealed.eml',
  'message/rfc822',
  'application/octet-stream',
]

const lastSegment = (uri: string) => uri.split('/').at(-1) ?? uri

function pictureOf({ assets }: ImagePickerResult): PickedFile | null {
  const [picture] = assets ?? []
  if (!picture?.base64) return null
  const { uri, base64, fileName, mimeType, fileSize } = picture
  return {
    uri,
    name: fileName ?? lastSegment(uri),
    type: mimeType ?? 'image/jpeg',
    size: fileSize ?? (base64.length * 3) / 4,
    content: base64,
  }
}

/** Whether the user lets the application use the camera; asks them the first time. */
export const mayUseCamera = async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted

/** Each of the three answers null when the user thinks better of it. */
export const takePicture = async () => pictureOf(await launchCameraAsync({ base64: true }))
export const choosePicture = async () => pictureOf(await launchImageLibraryAsync({ base64: true }))

export async function chooseFile(): Promise<PickedFile | null> {
  const { assets } = await getDocumentAsync({ type: DOCUMENTS, base64: false })
  const [file] = assets ?? []
  return file ? { uri: file.uri, name: file.name, type: file.mimeType ?? '', size: file.size ?? 0 } : null
}
