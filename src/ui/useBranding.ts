import { useEffect, useState } from 'react'

import { type CustomDesign, storage } from '../platform/storage'

/** The company's branding as the last sign-in left it; nothing while it is being read, or when there is none. */
export function useBranding(): Partial<CustomDesign> | undefined {
  const [branding, setBranding] = useState<Partial<CustomDesign>>()
  useEffect(() => {
    void storage.get('custom_design').then(setBranding)
  }, [])
  return branding
}
