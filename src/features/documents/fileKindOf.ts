import { filePictures } from '../../resources/filePictures'
import { extensionOf } from '../../ui/attachments'

export type FileKind = Exclude<keyof typeof filePictures, 'folder'>

const EXTENSIONS: Record<FileKind, string[]> = {
  image: ['jpg', 'jpeg', 'png', 'gif', 'bmp', 'heif', 'heic'],
  word: ['doc', 'docx'],
  sheet: ['xlsx', 'xls', 'csv'],
  pdf: ['pdf'],
  video: ['mp4'],
  mail: ['eml', 'msg'],
  text: ['txt'],
}

const KINDS = new Map(
  Object.entries(EXTENSIONS).flatMap(([kind, extensions]) =>
    extensions.map((extension) => [extension, kind as FileKind]),
  ),
)

/** What a file is, by the ending of its name; nothing for one that is none of these. */
export const fileKindOf = (name: string): FileKind | undefined => KINDS.get(extensionOf(name))
