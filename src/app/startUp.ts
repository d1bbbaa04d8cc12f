import { languageActionExecute } from '../actions/language'
import { versionActionExecute } from '../actions/version'
import { briefly } from '../platform/briefly'
import { bugsnagSetUser } from '../platform/crashReports'
import { deviceLocale } from '../platform/locale'
import type { SceneKey } from '../platform/navigation'
import { storage } from '../platform/storage'
import type { createAppStore } from '../reducers/store'
import { preload } from './scenes'

/**
 * Runs before anything is drawn: finds out which scene comes first, and asks the server which version it wants. A
 * slow answer to that doesn't hold the first scene back.
 */
export function startUp({ dispatch }: ReturnType<typeof createAppStore>) {
  const versionReply = dispatch(versionActionExecute(null, 'get_appVersion'))

  async function chooseFirstScene(): Promise<SceneKey> {
    const [account, language] = await Promise.all([storage.get('account_login'), storage.get('selected_locale')])
    const scene = account ? 'ReLoginContainer' : 'LoginContainer'
    if (account) bugsnagSetUser(account.name, account.username)
    dispatch(languageActionExecute((account && language) ?? deviceLocale()))
    await Promise.all([preload(scene), briefly(versionReply)])
    return scene
  }

  return { versionReply, firstScene: chooseFirstScene() }
}

export type StartUp = ReturnType<typeof startUp>
