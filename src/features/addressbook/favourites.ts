import { useEffect, useSyncExternalStore } from 'react'

import { bugsnagNotify } from '../../platform/crashReports'
import { database } from '../../platform/database'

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

async function read(): Promise<void> {
  change({ state: 'unread' })
  try {
    const rows = await (await database()).getAllAsync<{ id: string }>('SELECT id FROM favourites')
    change({ ids: new Set(rows.map(({ id }) => id)), state: 'read' })
  } catch (error) {
    bugsnagNotify(error)
    change({ state: 'unreadable' })
  }
}

/** Fails with the database's error, as does its opposite. */
export async function addFavourite({ id }: { id: string }): Promise<void> {
  await (await database()).runAsync('INSERT OR IGNORE INTO favourites VALUES (?)', id)
  change({ ids: new Set([...favourites.ids, id]) })
}

export async function deleteFavourite({ id }: { id: string }): Promise<void> {
  await (await database()).runAsync('DELETE FROM favourites WHERE id = ?', id)
  change({ ids: new Set([...favourites.ids].filter((one) => one !== id)) })
}

/** Every screen that shows a star follows the change that another one makes. */
export function useFavourites() {
  const { ids, state } = useSyncExternalStore(listen, () => favourites)
  useEffect(() => {
    if (favourites.state !== 'read') void read()
  }, [])
  return {
    count: ids.size,
    state,
    readAgain: () => void read(),
    checkFavourite: (id: string | number): boolean => ids.has(String(id)),
  }
}
