import { onUncaughtError } from './uncaughtErrors'

const NOBODY = 'nobody signed in'
let user = NOBODY

/** From here on errors that nothing catches are reported too. */
export function bugsnagStart(): void {
  onUncaughtError(bugsnagNotify)
}

export function bugsnagSetUser(name: string, username: string): void {
  user = `${username} (${name})`
}

export function bugsnagForgetUser(): void {
  user = NOBODY
}

/** Reports a caught error, or a plain record that helps to understand a failure. It never raises. */
export function bugsnagNotify(error: unknown): void {
  if (__DEV__) console.warn('[crash report]', user, error)
}
