/*
 * Renders the root twice with its container replaced by a stub, which records the first scene that
 * each start settles on.
 */
import { render, waitFor } from '@testing-library/react-native'

import { answerWith } from '../api/answerWith'
import { storage } from '../platform/storage'
import { AppRoot } from './AppRoot'
import type { StartUp } from './startUp'

/**
 * Jest lifts the mock below above the imports and lets its factory use outside variables only if
 * their names begin with "mock".
 */
const mockFirst: string[] = []
jest.mock('./AppContainer', () => ({
  AppContainer({ firstScene }: StartUp) {
    void firstScene.then((scene) => mockFirst.push(scene))
    return null
  },
}))

test('who has signed in is known when a phone draws everything anew', async () => {
  jest.useFakeTimers()
  answerWith({ status: 200 })
  const { unmount } = render(<AppRoot />)
  await waitFor(() => expect(mockFirst).toEqual(['LoginContainer']))
  await storage.save('account_login', { username: 'aina', name: 'Aina', token: 'token', loginMethod: 'password' })
  unmount()
  render(<AppRoot />)
  await waitFor(() => expect(mockFirst).toEqual(['LoginContainer', 'ReLoginContainer']))
})
