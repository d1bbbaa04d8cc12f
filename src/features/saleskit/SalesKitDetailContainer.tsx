import type { Id } from '../../api/byValue'
import { PushedFile } from './PushedFile'
import type { SalesKitFile, SalesKitFolder } from './SalesKit'
import { SalesKitFolderScreen } from './SalesKitFolderScreen'

interface Props extends Pick<SalesKitFile, 'attachment' | 'attachment_type'> {
  selected_sales_kit?: SalesKitFolder
  /** A message speaks of a file. */
  isDeepLink?: boolean
  id?: Id
}

/** One folder of the sales kit; or, from a message, one file. */
export default function SalesKitDetailContainer({ selected_sales_kit, id = '', ...file }: Props) {
  return selected_sales_kit ? <SalesKitFolderScreen folder={selected_sales_kit} /> : <PushedFile id={id} {...file} />
}
