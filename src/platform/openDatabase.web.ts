import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'

import { t } from '../texts/translator'
import { bugsnagNotify } from './crashReports'

/** In milliseconds, without those in which the device sleeps. */
const LONGEST_WAIT = 60_000

/**
 * Fails when the code of the database can't be had, as without a connection. The library would wait for it forever, and
 * so would every statement that follows. What has come once stays in the browser.
 */
async function loadCode(): Promise<void> {
  const worker = new Worker(new URL('../../node_modules/expo-sqlite/web/worker', location.href))
  try {
    await new Promise((resolve, reject) => {
      const fail = () => reject(new Error('The code of the database has not come'))
      worker.addEventListener('message', resolve)
      worker.addEventListener('error', fail)
      AbortSignal.timeout(LONGEST_WAIT).addEventListener('abort', fail)
      // Once the code is there, it answers that it doesn't understand this message.
      worker.postMessage({})
    })
  } finally {
    worker.terminate()
  }
}

/** Fails with a text for the user: the library fetches a second file, and speaks of it to developers. */
export async function openDatabase(name: string): Promise<SQLiteDatabase> {
  try {
    await loadCode()
    return await openDatabaseAsync(name)
  } catch (error) {
    bugsnagNotify(error)
    throw new Error(t(navigator.onLine ? 'common.please_retry' : 'common.noInternet'))
  }
}
