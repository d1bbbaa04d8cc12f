import type { ImageRequireSource } from 'react-native'

const pictures = {
  folder: require('./assets/files/folder.png'),
  image: require('./assets/files/image.png'),
  word: require('./assets/files/word.png'),
  sheet: require('./assets/files/sheet.png'),
  pdf: require('./assets/files/pdf.png'),
  video: require('./assets/files/video.png'),
  mail: require('./assets/files/mail.png'),
  text: require('./assets/files/text.png'),
}

/** The small picture of each kind of file in a list of documents. */
export const filePictures: Record<keyof typeof pictures, ImageRequireSource> = pictures
