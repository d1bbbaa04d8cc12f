import { useState } from 'react'
import Pdf from 'react-native-pdf'

import { withPlainScheme } from './withPlainScheme'

export interface PdfViewProps {
  /** An address fetched once is shown from the phone's own copy for a while. */
  source: string
  /** Tried when the file wants one. */
  password?: string
  /** The file wants a password, or refused the one given. Without this, such a file is an error like any other. */
  onPassword?: () => void
  onShown?: () => void
  onFail: () => void
}

/** In seconds: the company may put another file in the place of an old one. */
const COPY_LIFETIME = 3600

/** The library's words on both platforms, or the name that Android's reader gives to the failure. */
const WANTS_PASSWORD = /^Password required or incorrect password|PasswordException/i

/** The pages of a PDF file, which can be enlarged with two fingers. */
export function PdfView({ source, password, onPassword, onShown, onFail }: PdfViewProps) {
  // An error page that the server sent in place of the file is kept like one. What can't be shown is fetched anew.
  const [usesCopy, setUsesCopy] = useState(true)

  function fail({ message }: Error) {
    if (onPassword && WANTS_PASSWORD.test(message)) onPassword()
    else if (usesCopy) setUsesCopy(false)
    else onFail()
  }

  return (
    <Pdf
      // A file that is open already doesn't try another password.
      key={`${usesCopy} ${source} ${password}`}
      source={{ uri: withPlainScheme(source), cache: usesCopy, expiration: COPY_LIFETIME }}
      password={password}
      trustAllCerts={false}
      onLoadComplete={onShown}
      onError={fail}
      style={{ flex: 1 }}
    />
  )
}
