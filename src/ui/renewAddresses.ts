import { recordsChanged } from '../api/recordChanges'
import { isOffline } from '../platform/network'

/**
 * The address of a file is valid for a time only: whoever shows a record with files loads it anew. Without a connection what
 * can be read stays on the screen.
 */
export async function renewAddresses(): Promise<void> {
  if (!(await isOffline())) recordsChanged()
}
