/*
 * Checks that a rejection by the database library reaches the caller as a text chosen by
 * `navigator.onLine`.
 */
import { openDatabase } from './openDatabase.web'

jest.mock('expo-sqlite', () => ({
  openDatabaseAsync: () => Promise.reject(new Error('Aborted(NetworkError). Build with -sASSERTIONS')),
}))

test.each([
  [false, 'No Internet Connection'],
  [true, 'Please try again later'],
])('whoever keeps a draft reads no error of the library (online: %s)', async (onLine, text) => {
  /** The first file of the database has come, the second hasn't. */
  class Worker extends EventTarget {
    /**
     * Answers at once, so `loadCode` succeeds and the failure comes from the mocked
     * `openDatabaseAsync`.
     */
    postMessage = () => this.dispatchEvent(new Event('message'))
    terminate() {}
  }
  // `loadCode` resolves the worker's URL against `location.href`.
  Object.assign(globalThis, { Worker, navigator: { onLine }, location: { href: 'http://localhost/' } })
  await expect(openDatabase('tavlo.db')).rejects.toThrow(text)
})
