import type { Id } from '../../api/byValue'
import { maybe, record, type ValueOf } from '../../api/readers'
import { PushedFile } from './PushedFile'
import { salesKitFile, salesKitFolder } from './SalesKit'
import { SalesKitFolderScreen } from './SalesKitFolderScreen'

export const reads = record({ selected_sales_kit: maybe(salesKitFolder) })

interface Props extends ValueOf<typeof reads> {
  /** A message speaks of a file. */
  isDeepLink?: boolean
  id?: Id
  attachment?: string
  attachment_type?: Id
}

/** One folder of the sales kit; or, from a message, one file. */
export default function SalesKitDetailContainer({ selected_sales_kit, id, ...file }: Props) {
  if (selected_sales_kit) return <SalesKitFolderScreen folder={selected_sales_kit} />
  return <PushedFile file={salesKitFile({ ...file, company_saleskit_file_id: id })} />
}
