/*
 * Changes the same stored list three times at once, so that a lost update would show. Once the
 * last token is settled, the key itself must be gone.
 */
import { storage } from '../../platform/storage'
import { noteLogout, settleLogout } from './unheardLogouts'

test('of two logouts at once, the server still hears of the one that it has not answered', async () => {
  await Promise.all([noteLogout('first'), noteLogout('second'), settleLogout('first', { status: 200 })])
  expect(await storage.get('unheard_logouts')).toEqual(['second'])
  await settleLogout('second', { status: 200 })
  expect(await storage.keys()).not.toContain('unheard_logouts')
})
