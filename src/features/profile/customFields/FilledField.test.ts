import type { CustomField } from '../../../ui/customFields'
import { fillIn, missingIn, updatesOf } from './FilledField'

const stored = { file: '/pages/files/letter.pdf', file_name: 'letter.pdf', file_type: 2 }
const picked = { uri: 'blob:1', file_type: 'image/png', content: 'QUJD', name: 'card.png', file_size: 3 }
const field: CustomField = { id: 7, name: 'Licence', type: 1, value: 'D', attachments: [stored] }
const [filled] = fillIn([field]) as [ReturnType<typeof fillIn>[number]]

test.each([
  ['keeps a file that is left alone', filled, [{ file_name: 'letter.pdf' }]],
  ['gives up one that was removed', { ...filled, stored: undefined }, []],
  [
    'sends a new one',
    { ...filled, stored: undefined, picked: [picked] },
    [{ attachment: 'QUJD', file_name: 'card.png' }],
  ],
])('%s', (_, one, attachments) => {
  expect(updatesOf([one])).toEqual([{ id: 7, value: 'D', attachments }])
})

test.each<[string, Partial<CustomField>, string[]]>([
  ['a value', { is_required: 1, value: '' }, ['Licence']],
  ['a file', { is_enabled_attachment: 1, is_required_attachment: 1, attachments: [] }, ['Licence Attachments']],
  ['nothing where no file can be given', { is_required_attachment: 1, attachments: [] }, []],
  ['nothing where a value is optional', { value: null }, []],
  ['nothing of a type without an input', { is_required: 1, value: null, type: 9 }, []],
])('misses %s', (_, change, names) => {
  expect(missingIn(fillIn([{ ...field, ...change }]))).toEqual(names)
})
