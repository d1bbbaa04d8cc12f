import { useEffect, useState } from 'react'

import { flag, id, maybe, record, text, type ValueOf } from '../api/readers'
import { storage } from '../platform/storage'

/** A company's branding, as the server sends it and the device keeps it. */
export const customDesign = record({
  version: id,
  is_enabled: flag,
  brand_color: maybe(text),
  brand_text_color: maybe(text),
  /** The server names a picture; the device keeps the picture itself as base64. */
  logo: maybe(text),
})
export type CustomDesign = ValueOf<typeof customDesign>

/** The company's branding as the last sign-in left it, empty when there is none. Undefined while it is being read. */
export function useBranding(): CustomDesign | undefined {
  const [branding, setBranding] = useState<CustomDesign>()
  useEffect(() => {
    void storage.get('custom_design').then(customDesign).then(setBranding)
  }, [])
  return branding
}
