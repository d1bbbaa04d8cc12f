/*
 * Keeps the application's version and its store addresses as the server states them. In
 * `storePage`, a platform other than iOS gets the Android address.
 */
import { record, text, type ValueOf } from '../api/readers'
import { device } from '../platform/device'
import { fromData } from './replyFields'
import { noOutcome, refused } from './rules'
import { slice } from './slice'

const storeURL = record({ ios: text, android: text })

interface VersionState {
  version: string
  storeURL: ValueOf<typeof storeURL> | ''
  error: boolean
  errorMsg: unknown
}

/** Where the phone's own store offers the application; nothing unless the server has said. */
export const storePage = ({ storeURL }: VersionState): string =>
  storeURL && storeURL[device.platform === 'ios' ? 'ios' : 'android']

const initial: VersionState = { ...noOutcome, version: '', storeURL: '' }

export const versionReducer = slice(initial, {
  GET_APP_VERSION: {
    // Both values go through readers before they are stored, so `storePage` finds the record that
    // `VersionState` promises.
    success: (action) => ({
      error: false,
      version: text(fromData(action, 'version')),
      storeURL: storeURL(fromData(action, 'in_app_store_urls')),
    }),
    fail: refused,
  },
})
