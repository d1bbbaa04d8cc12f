import { Suspense, useEffect, useRef, useState } from 'react'
import { AppState } from 'react-native'
import { useStore } from 'react-redux'

import { versionActionExecute } from '../actions/version'
import { onSessionEnded } from '../api/apiClient'
import { useAppDispatch } from '../api/useCall'
import { ActivityObserver } from '../platform/ActivityObserver'
import { showAlert } from '../platform/alert'
import { AppConfig } from '../platform/configuration'
import { bugsnagSetUser, bugsnagStart } from '../platform/crashReports'
import { device } from '../platform/device'
import { openLink } from '../platform/links'
import { current, reset } from '../platform/navigation'
import { askForPushToken } from '../platform/push'
import { storage } from '../platform/storage'
import type { RootState } from '../reducers/rootReducer'
import { useAppSelector } from '../reducers/store'
import { Translator } from '../texts/translator'
import { changeLanguage } from '../actions/language'
import { preload } from './scenes'
import { SceneStack } from './SceneStack'
import type { SceneKey } from './sceneProps'
import { isOutdated } from './versions'
import { lazily } from '../ui/lazily'

const PushMessages = lazily(() => import('../features/notifications/PushMessages'))
const Updates = lazily(() => import('./Updates'))

/** Milliseconds without a touch after which a signed-in user has to sign in again. */
const timeForInactivity = 600000

/** On a weak connection the first screen doesn't wait longer for the version; its alert may then come later. */
const longestWaitForVersion = 5000

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration))

/** Starts the application, and keeps two rules for as long as it runs: the version gate and the return to re-login. */
export function AppContainer() {
  const dispatch = useAppDispatch()
  const store = useStore<RootState>()
  const locale = useAppSelector(() => Translator.locale)
  const [first, setFirst] = useState<SceneKey>()
  const inactivityTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const leftAt = useRef(0)
  const isAlertPresent = useRef(false)

  async function checkVersion() {
    const { version, storeURL } = store.getState().versionReducer
    if (isAlertPresent.current || !isOutdated(AppConfig.VERSION_NUMBER, version)) return
    isAlertPresent.current = true
    await showAlert('Version Outdated', 'Please update your app to continue using Tavlo', 'Update Now')
    isAlertPresent.current = false
    const page = storeURL && storeURL[device.platform === 'ios' ? 'ios' : 'android']
    if (page) await openLink(page)
  }

  function handleInactivity() {
    clearTimeout(inactivityTimer.current)
    inactivityTimer.current = setTimeout(checkTimeout, timeForInactivity)
  }

  async function checkTimeout() {
    if (Date.now() - leftAt.current < timeForInactivity) return
    if (!(await storage.get('account_login'))) return
    handleInactivity()
    if (current()?.scene !== 'ReLoginContainer') reset('ReLoginContainer')
  }

  /** Late answers to calls of a session that the user has already left or renewed change nothing. */
  async function returnToLogin(refused?: string | null) {
    if (refused !== (await storage.get('account_login'))?.token || current()?.scene === 'ReLoginContainer') return
    reset('ReLoginContainer', { unauthenticated: true })
  }

  async function start() {
    // Read at once, so that the first scene's code arrives together with the version.
    const stored = Promise.all([storage.get('account_login'), storage.get('selected_locale')])
    const version = dispatch(versionActionExecute(null, 'get_appVersion'))
    const [account, language] = await stored
    const scene = account ? 'ReLoginContainer' : 'LoginContainer'
    const code = preload(scene)
    void version.then(checkVersion)
    await Promise.race([version, wait(longestWaitForVersion)])
    if (account) bugsnagSetUser(account.name, account.username)
    if (language) dispatch(changeLanguage(language))
    await code
    setFirst(scene)
  }

  async function checkPermission() {
    const token = await askForPushToken()
    if (token) await storage.save('push_token', token)
  }

  useEffect(() => {
    bugsnagStart()
    onSessionEnded(returnToLogin)
    handleInactivity()
    let previous = AppState.currentState
    const subscription = AppState.addEventListener('change', (next) => {
      if (next !== 'active') leftAt.current = Date.now()
      else if (previous !== 'active') {
        void checkVersion()
        void checkTimeout()
      }
      previous = next
    })
    void start()
    void checkPermission()
    return () => {
      clearTimeout(inactivityTimer.current)
      subscription.remove()
    }
    // Runs once: this component lives as long as the application.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])

  if (!first) return null
  return (
    <ActivityObserver onActivity={handleInactivity}>
      <SceneStack key={locale} first={first} />
      <Suspense>
        <PushMessages />
        <Updates />
      </Suspense>
    </ActivityObserver>
  )
}
