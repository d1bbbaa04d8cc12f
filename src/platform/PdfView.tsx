import Pdf from 'react-native-pdf'

export interface PdfViewProps {
  /** An address fetched once is shown from the phone's own copy afterwards. */
  source: string
  onError: () => void
}

/** The pages of a PDF file, which can be enlarged with two fingers. */
export const PdfView = ({ source, onError }: PdfViewProps) => (
  <Pdf source={{ uri: source, cache: true }} trustAllCerts={false} onError={onError} style={{ flex: 1 }} />
)
