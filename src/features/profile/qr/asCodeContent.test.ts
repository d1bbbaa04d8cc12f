/*
 * Sends each `data` through `asCodeContent` as a reply with status 200 and counts a failed reply
 * as `undefined`, so those rows expect a failure although the server answered well.
 */
import { replyOf } from '../../../api/reply'
import { asCodeContent } from './asCodeContent'

test.each([
  ['a text', '"BEGIN:VCARD"', 'BEGIN:VCARD'],
  ['a record', '{"id": 7}', '{"id":7}'],
  ['a number', '5012', '5012'],
  ['no JSON text', 'BEGIN:VCARD', undefined],
  ['an empty text', '""', undefined],
  ['null in JSON text', 'null', undefined],
  ['nothing', undefined, undefined],
  ['a record that was never JSON text', { id: 7 }, undefined],
])('the code of %s', (_, data, content) => {
  const reply = asCodeContent(replyOf({ status: 200, data }))
  expect(reply.ok ? reply.data : undefined).toBe(content)
})
