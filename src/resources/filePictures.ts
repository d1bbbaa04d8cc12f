import type { ImageRequireSource } from 'react-native'

import type { FileKind } from '../platform/fileKindOf'

/** The small pictures of folders and files in a list of documents. Some kinds have none. */
export const filePictures: Partial<Record<'folder' | FileKind, ImageRequireSource>> = {
  folder: require('./assets/files/folder.png'),
  image: require('./assets/files/image.png'),
  word: require('./assets/files/word.png'),
  sheet: require('./assets/files/sheet.png'),
  pdf: require('./assets/files/pdf.png'),
  video: require('./assets/files/video.png'),
  quicktime: require('./assets/files/video.png'),
  mail: require('./assets/files/mail.png'),
  text: require('./assets/files/text.png'),
}
