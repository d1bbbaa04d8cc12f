import { getDocumentAsync } from 'expo-document-picker'
import {
  CameraType,
  getPendingResultAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker'

import { bugsnagNotify } from './crashReports'
import { type Portrait, shrinkPortrait } from './portrait'
import { saveToPhotos } from './saveToPhotos'

/** A file that the user has picked, on its way into an attachment. */
export interface PickedFile {
  uri: string
  name: string
  /** Such as "image/jpeg". */
  type: string
  /** In bytes, as far as the picker knows. */
  size: number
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
  if (!picture) return null
  const { uri, fileName, mimeType, fileSize } = picture
  return { uri, name: fileName ?? lastSegment(uri), type: mimeType ?? 'image/jpeg', size: fileSize ?? 0 }
}

/** Whether the user lets the application use the camera; asks them the first time. */
export const mayUseCamera = async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted

let choices = 0

/** Whether the user has left to take or choose a picture. */
export const isChoosingPicture = () => choices > 0

function choose(launch: () => Promise<ImagePickerResult>): Promise<PickedFile | null> {
  choices++
  return launch()
    .then(pictureOf)
    .finally(() => choices--)
}

/** What the user has taken or chosen after Android had ended the application. It is handed over once. */
export async function latePicture(): Promise<PickedFile | undefined> {
  const result = await getPendingResultAsync()
  return (result && 'assets' in result && pictureOf(result)) || undefined
}

/** This and all below answer null when the user thinks better of it. */
export async function takePicture(): Promise<PickedFile | null> {
  const picture = await choose(launchCameraAsync)
  if (picture) saveToPhotos(picture.uri).catch(bugsnagNotify)
  return picture
}

/** An iPhone turns its own kind of pictures, which few others can show, into JPEG. */
export const choosePicture = () =>
  choose(() =>
    launchImageLibraryAsync({
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }),
  )

/** A phone lets the user choose the part that shows: an iPhone a square, Android one a little higher than wide. */
const CROPPED: ImagePickerOptions = { allowsEditing: true, aspect: [3, 4], shape: 'oval' }

async function portraitOf(result: ImagePickerResult): Promise<Portrait | null> {
  const picture = pictureOf(result)
  return picture && shrinkPortrait(picture)
}

export const takePortrait = async () =>
  portraitOf(await launchCameraAsync({ ...CROPPED, cameraType: CameraType.front }))

export const choosePortrait = async () => portraitOf(await launchImageLibraryAsync(CROPPED))

export async function chooseFile(): Promise<PickedFile | null> {
  const { assets } = await getDocumentAsync({ type: DOCUMENTS, base64: false })
  const [file] = assets ?? []
  return file ? { uri: file.uri, name: file.name, type: file.mimeType ?? '', size: file.size ?? 0 } : null
}
