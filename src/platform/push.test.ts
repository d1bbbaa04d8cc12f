import type { Notification } from 'expo-notifications'

import { messageOf } from './push'

const data = { url: 'tavloapp://leave/1/7', info: '{}' }

test.each([
  ['Android', { content: { title: 'Approved', body: null, data }, trigger: { type: 'push', remoteMessage: {} } }],
  ['iPhone', { content: { title: 'Approved', body: null, data: null }, trigger: { type: 'push', payload: data } }],
])('the link of a message is found on an %s', (_, request) => {
  const notification = { date: 0, request: { identifier: '1', ...request } } as unknown as Notification
  expect(messageOf(notification)).toEqual({ notification: { title: 'Approved', body: null }, data })
})

test('a message that Android has shown by itself counts as a visible one', () => {
  const request = { identifier: '1', content: { title: null, body: null, data: {} }, trigger: null }
  expect(messageOf({ date: 0, request } as unknown as Notification).notification).toBeDefined()
})
