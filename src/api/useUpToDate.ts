import { useState } from 'react'

import { useRecordChanges } from './recordChanges'
import type { Reply } from './reply'

/**
 * What another screen has loaded for this one. It comes anew when a record has changed; since nobody has asked for that, a
 * failure leaves it as it was, and so does a reply that comes after the user has chosen something else.
 */
export function useUpToDate<Data>(given: Data, load: (shown: Data) => Promise<Reply<Data>>) {
  const [data, setData] = useState(given)
  useRecordChanges(async () => {
    const reply = await load(data)
    if (reply.ok) setData((now) => (now === data ? reply.data : now))
  })
  return [data, setData] as const
}
