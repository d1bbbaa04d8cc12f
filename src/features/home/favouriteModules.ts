import { isSame } from '../../api/byValue'
import { isSameUser } from '../../platform/isSameUser'
import { type FavouriteModules, storage } from '../../platform/storage'
import type { Person } from '../../reducers/usePerson'

export const MOST_FAVOURITES = 7

const isOf =
  ({ id, username }: Person) =>
  (list: FavouriteModules) =>
    list.person === undefined ? isSameUser(list.username, username) : isSame(list.person, id)

/** The keys of somebody's favourite modules, in their order. */
export async function readFavourites(person: Person): Promise<string[]> {
  const own = (await storage.get('fave_modules'))?.findLast(isOf(person))
  return own?.modules.map(({ config_name }) => config_name) ?? []
}

/** The lists of other users of the phone stay as they are. */
export function saveFavourites(person: Person, keys: string[]): Promise<void> {
  const { id, username } = person
  const own = { person: id, username, modules: keys.map((config_name) => ({ config_name })) }
  return storage.change('fave_modules', (lists = []) => [...lists.filter((list) => !isOf(person)(list)), own])
}
