/*
 * Checks that `fieldsOf` yields the same fields whether they lie in the content or, when that is
 * null, in the trigger's payload.
 */
import type { Notification } from 'expo-notifications'

import { fieldsOf } from './push'

const data = { url: 'tavloapp://leave/1/7', info: '{}' }

test.each([
  ['Android', { content: { data }, trigger: { type: 'push', remoteMessage: {} } }],
  ['iPhone', { content: { data: null }, trigger: { type: 'push', payload: data } }],
])('the link of a message is found on an %s', (_, request) => {
  expect(fieldsOf({ date: 0, request: { identifier: '1', ...request } } as unknown as Notification)).toEqual(data)
})
