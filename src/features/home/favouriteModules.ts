import { isSameUser } from '../../platform/isSameUser'
import { storage } from '../../platform/storage'

export const MOST_FAVOURITES = 7

/** The keys of the signed-in user's favourite modules, in the user's order. */
export async function readFavourites(): Promise<string[]> {
  const [account, lists] = await Promise.all([storage.get('account_login'), storage.get('fave_modules')])
  const own = account && lists?.find(({ username }) => isSameUser(username, account.username))
  return own?.modules.map(({ config_name }) => config_name) ?? []
}

/** The lists of other users of the phone stay as they are. */
export async function saveFavourites(keys: string[]): Promise<void> {
  const account = await storage.get('account_login')
  if (!account) return
  const own = { username: account.username, modules: keys.map((config_name) => ({ config_name })) }
  await storage.change('fave_modules', (lists = []) => [
    ...lists.filter(({ username }) => !isSameUser(username, account.username)),
    own,
  ])
}
