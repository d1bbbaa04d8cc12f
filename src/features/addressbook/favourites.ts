import { useEffect, useSyncExternalStore } from 'react'

import type { Id } from '../../api/byValue'
import { bugsnagNotify } from '../../platform/crashReports'
import { query } from '../../platform/database'

/** The starred colleagues, by the identifiers of their employment. They belong to the device, whoever signs in. */
interface Favourites {
  ids: ReadonlySet<string>
  state: 'unread' | 'read' | 'unreadable'
}

let favourites: Favourites = { ids: new Set(), state: 'unread' }
const listeners = new Set<() => void>()

function change(next: Partial<Favourites>): void {
  favourites = { ...favourites, ...next }
  listeners.forEach((listener) => listener())
}

function listen(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

async function readStored(): Promise<void> {
  change({ state: 'unread' })
  try {
    const rows = await query<{ id: string }>('SELECT id FROM favourites')
    change({ ids: new Set(rows.map(({ id }) => id)), state: 'read' })
  } catch (error) {
    change({ state: 'unreadable' })
    throw error
  }
}

let reading: Promise<void> | undefined

/** Reads them once; again, when that has failed. Fails with the database's error, as do all that follow. */
function read(): Promise<void> {
  reading ??= readStored().catch((error) => {
    reading = undefined
    throw error
  })
  return reading
}

async function addFavourite({ id }: { id: string }): Promise<void> {
  await query('INSERT OR IGNORE INTO favourites VALUES (?)', id)
  change({ ids: new Set([...favourites.ids, id]) })
}

async function deleteFavourite({ id }: { id: string }): Promise<void> {
  await query('DELETE FROM favourites WHERE id = ?', id)
  change({ ids: new Set([...favourites.ids].filter((one) => one !== id)) })
}

/** Stars a colleague, or takes the star away. */
export async function toggleFavourite(id: string): Promise<void> {
  await read()
  await (favourites.ids.has(id) ? deleteFavourite : addFavourite)({ id })
}

/** Who has left, or works for another company whose people used this phone, as the directory of one user has shown. */
let absent: { person?: Id; ids: Set<string> } = { ids: new Set() }

/** After the whole directory has been read: it needn't be read again for those who aren't in it. */
export function noteDirectory(person: Id, present: Set<string>): void {
  absent = { person, ids: new Set([...favourites.ids].filter((id) => !present.has(id))) }
}

/** Every screen that shows a star follows the change that another one makes. */
export function useFavourites() {
  const { ids, state } = useSyncExternalStore(listen, () => favourites)
  useEffect(() => {
    read().catch(bugsnagNotify)
  }, [])
  return {
    /** How many of them a user's directory may still hold. */
    countFor: (person: Id): number =>
      person === absent.person ? [...ids].filter((id) => !absent.ids.has(id)).length : ids.size,
    state,
    readAgain: () => void read().catch(bugsnagNotify),
    checkFavourite: (id: string | number): boolean => ids.has(String(id)),
  }
}
