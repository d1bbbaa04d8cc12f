import { useState } from 'react'
import Pdf from 'react-native-pdf'

export interface PdfViewProps {
  /** An address fetched once is shown from the phone's own copy afterwards. */
  source: string
  onError: () => void
}

/** The pages of a PDF file, which can be enlarged with two fingers. */
export function PdfView({ source, onError }: PdfViewProps) {
  // An error page that the server sent in place of the file is kept like one. What can't be shown is fetched anew.
  const [usesCopy, setUsesCopy] = useState(true)
  return (
    <Pdf
      key={`${usesCopy} ${source}`}
      source={{ uri: source, cache: usesCopy }}
      trustAllCerts={false}
      onError={() => (usesCopy ? setUsesCopy(false) : onError())}
      style={{ flex: 1 }}
    />
  )
}
