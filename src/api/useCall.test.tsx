/*
 * Sends a call as one user, ends the session, signs in another and calls again through the same
 * mounted hook. With a scene key the second call must never go out; without one it goes out with
 * the new user's token.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'

import { newsActionExecute } from '../actions/news'
import { createAppStore } from '../reducers/store'
import { answerWith } from './answerWith'
import { endSession, keepLogin } from './session'
import { useCall } from './useCall'

/**
 * The token equals the username, so the `Authorization` header tells who called.
 */
const signIn = (username: string) => keepLogin({ username, name: username, token: username, loginMethod: 'password' })

test.each([
  ['a screen', ['Bearer aina'], { key: 'scene', name: 'scene' }],
  ['what belongs to no screen', ['Bearer aina', 'Bearer farid'], undefined],
])('%s that was there before a logout calls as %j', async (_, callers, scene) => {
  const sent = answerWith({ status: 200 })
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={createAppStore()}>
      <NavigationRouteContext value={scene}>{children}</NavigationRouteContext>
    </Provider>
  )
  await signIn('aina')
  const { result } = renderHook(useCall, { wrapper })
  const ask = () =>
    act(async () => {
      // Not awaited, because a call from an ended session never settles and would hang the test.
      void result.current.call(newsActionExecute, 'get_news')
      await new Promise((resolve) => setTimeout(resolve, 50))
    })
  await ask()
  // Replaces the session object; signing in alone would only change the name in it.
  endSession()
  await signIn('farid')
  await ask()
  expect(sent.map(({ headers }) => Object(headers).Authorization)).toEqual(callers)
})
