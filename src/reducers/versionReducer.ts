import { device } from '../platform/device'
import { fromData } from './replyFields'
import { noOutcome, refused } from './rules'
import { slice } from './slice'

interface StoreURL {
  ios?: string
  android?: string
}

interface VersionState {
  version: string
  storeURL: StoreURL | ''
  error: boolean
  errorMsg: unknown
}

/** Where the phone's own store offers the application; nothing unless the server has said. */
export const storePage = ({ storeURL }: VersionState): string | undefined =>
  storeURL ? storeURL[device.platform === 'ios' ? 'ios' : 'android'] : undefined

const initial: VersionState = { ...noOutcome, version: '', storeURL: '' }

export const versionReducer = slice(initial, {
  GET_APP_VERSION: {
    success: (action) => ({
      error: false,
      version: fromData(action, 'version'),
      storeURL: fromData(action, 'in_app_store_urls'),
    }),
    fail: refused,
  },
})
