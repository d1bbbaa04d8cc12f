import { Suspense, useEffect, useRef, useState } from 'react'
import { useStore } from 'react-redux'

import { ActivityObserver } from '../platform/ActivityObserver'
import { showAlert } from '../platform/alert'
import { announce } from '../platform/announce'
import { AppConfig } from '../platform/configuration'
import { bugsnagNotify, bugsnagStart } from '../platform/crashReports'
import { InertView } from '../platform/InertView'
import { openLink } from '../platform/links'
import { tellLocale } from '../platform/locale'
import type { SceneKey } from '../platform/navigation'
import { useIsConnected } from '../platform/network'
import { onReturn } from '../platform/onReturn'
import { askForMessages } from '../platform/push'
import { hideSplash } from '../platform/splash'
import type { RootState } from '../reducers/rootReducer'
import { useAppSelector } from '../reducers/store'
import { storePage } from '../reducers/versionReducer'
import { t, Translator } from '../texts/translator'
import { lazily } from '../ui/lazily'
import { LoadingOverlay } from '../ui/LoadingOverlay'
import { isOutdated } from './isOutdated'
import { restoreForms } from './restoreForms'
import { preload } from './scenes'
import { SceneStack } from './SceneStack'
import type { StartUp } from './startUp'
import { tellFormsKept, useLock } from './useLock'

const OwedPurchases = lazily(() => import('../features/store/purchase/OwedPurchases'))
const PushMessages = lazily(() => import('../features/notifications/PushMessages'))
const Updates = lazily(() => import('./Updates'))

/** Milliseconds after which the first screen has been drawn, and what can wait may load. */
const SETTLING_TIME = 500

/** Starts the application, and keeps two rules for as long as it runs: the version gate and the lock. */
export function AppContainer({ versionReply, firstScene }: StartUp) {
  const store = useStore<RootState>()
  /** The translator holds it; the store only tells that it has changed. */
  const locale = useAppSelector(() => Translator.locale)
  const [first, setFirst] = useState<SceneKey>()
  const [isSettled, setIsSettled] = useState(false)
  /** A tapped message covers the screen until it is known what it opens. */
  const [isOpening, setIsOpening] = useState(false)
  const noteUse = useLock()
  const isOffline = useIsConnected() === false
  const isAlertPresent = useRef(false)

  async function checkVersion() {
    const { versionReducer } = store.getState()
    if (isAlertPresent.current || !isOutdated(AppConfig.VERSION_NUMBER, versionReducer.version)) return
    isAlertPresent.current = true
    await showAlert('Version Outdated', 'Please update your app to continue using Tavlo', 'Update Now')
    isAlertPresent.current = false
    const page = storePage(versionReducer)
    if (page) await openLink(page)
  }

  useEffect(() => {
    bugsnagStart()
    void versionReply.then(checkVersion)
    void firstScene.then((scene) => {
      setFirst(scene)
      setTimeout(() => {
        setIsSettled(true)
        restoreForms().then(tellFormsKept).catch(bugsnagNotify)
        // The main screen's code comes while the user signs in.
        void preload('navigationBar')
      }, SETTLING_TIME)
    })
    askForMessages().catch(bugsnagNotify)
    return onReturn(checkVersion)
    // Runs once: this component lives as long as the application.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])

  useEffect(() => tellLocale(locale), [locale])
  // Every screen shows that there is no connection; to those who can't see it, one voice is enough.
  useEffect(() => {
    if (isOffline) announce(t('common.noInternet'))
  }, [isOffline])

  useEffect(() => {
    if (first) hideSplash()
  }, [first])

  if (!first) return null
  return (
    <ActivityObserver onActivity={noteUse}>
      <InertView inert={isOpening} style={{ flex: 1 }}>
        <SceneStack key={locale} first={first} />
      </InertView>
      {isOpening ? <LoadingOverlay /> : null}
      {isSettled ? (
        <Suspense>
          <PushMessages onOpening={setIsOpening} />
          <Updates />
          <OwedPurchases />
        </Suspense>
      ) : null}
    </ActivityObserver>
  )
}
