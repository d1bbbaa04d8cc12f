import { useState } from 'react'

import type { Reply } from '../../../api/reply'
import { useLoad } from '../../../api/useLoad'
import type { StoredRecord } from '../StoredRecord'

/**
 * Reads records that the company may take back, such as a salary under review: they go once the server refuses them.
 * Without a reply they stay.
 */
export function useCompensation(load: () => Promise<Reply<StoredRecord[]>>) {
  const [records, setRecords] = useState<StoredRecord[]>([])
  const read = useLoad(load, setRecords)
  if (read.refusal && records.length > 0) setRecords([])
  return { ...read, data: records }
}
