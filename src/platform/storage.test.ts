/*
 * Puts a value straight into the plain store, then reads and saves it through `storage`.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'

import { storage } from './storage'

it('keeps the address of a payment out of the plain store, and loses none that an older version left there', async () => {
  const purchases = [{ page: 'https://bank.example/pay?key=1' }]
  await AsyncStorage.setItem('unfinished_purchases', JSON.stringify(purchases))
  const known = await storage.get('unfinished_purchases')
  expect(known).toEqual(purchases)
  // Reading leaves the plain text where it is; only this write puts the marker in its place.
  await storage.save('unfinished_purchases', known ?? [])
  expect(await AsyncStorage.getItem('unfinished_purchases')).not.toContain('bank.example')
  expect(await storage.get('unfinished_purchases')).toEqual(purchases)
})
