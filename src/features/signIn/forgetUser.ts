import { biometrics } from '../../platform/biometrics'
import { bugsnagForgetUser, bugsnagNotify } from '../../platform/crashReports'
import { forgetFiles } from '../../platform/files'
import { forgetPages } from '../../platform/forgetPages'
import { forgetMessages } from '../../platform/push'
import { storage, type StoredKey } from '../../platform/storage'

const KEPT: StoredKey[] = ['last_username', 'push_token', 'fave_modules']
/** Nobody loses what has been paid for. */
const NEVER_FORGOTTEN: StoredKey = 'unfinished_purchases'

/** Clears the phone of what it knows of its user, but for the given keys. */
export async function forgetUser(kept: string[] = KEPT): Promise<void> {
  bugsnagForgetUser()
  void forgetMessages()
  forgetPages()
  forgetFiles().catch(bugsnagNotify)
  const keys = (await storage.keys()).filter((key) => ![NEVER_FORGOTTEN, ...kept].includes(key))
  if (keys.includes('biometric_enabled')) await biometrics.deleteKeys().catch(bugsnagNotify)
  await Promise.allSettled(keys.map((key) => storage.remove(key)))
}
