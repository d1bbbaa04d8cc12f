import type { ComponentType } from 'react'

import type { Viewer } from '../platform/fileKindOf'
import { PdfView, type PdfViewProps } from '../platform/PdfView'
import { AutoSizeImageView } from './AutoSizeImageView'
import { EmbeddedWebView } from './EmbeddedWebView'
import { FileFrame } from './FileFrame'

interface Props {
  viewer: Viewer
  source: string
  /** What it is, for those who can't see it. */
  label?: string
  onShown?: () => void
  /** Asks for the address anew: one is valid for a time only. */
  onRetry?: () => void
  Pdf?: ComponentType<Pick<PdfViewProps, 'source' | 'onShown' | 'onFail'>>
}

/** A file that the server keeps, of any kind that the application itself can show. */
export const ServerFile = ({ viewer, source, label, onShown, onRetry, Pdf = PdfView }: Props) => (
  <FileFrame source={source} onRetry={onRetry}>
    {(address, onFail) => {
      const ends = { onShown, onFail }
      if (viewer === 'pdf') return <Pdf source={address} {...ends} />
      if (viewer === 'image') return <AutoSizeImageView source={address} label={label} {...ends} />
      return <EmbeddedWebView webViewSource={address} {...ends} />
    }}
  </FileFrame>
)
