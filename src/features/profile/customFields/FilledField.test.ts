/*
 * Checks what updatesOf sends and what missingIn names, on fields that have gone through
 * customFields first, as loaded ones do. Each case spreads its differences over the same licence.
 */
import { customFields } from '../../../ui/customFields'
import { missingIn, updatesOf } from './FilledField'

const stored = { file: '/pages/files/letter.pdf', file_name: 'letter.pdf', file_type: 2 }
const picked = { uri: 'blob:1', file_type: 'image/png', content: 'QUJD', name: 'card.png', file_size: 3 }
const licence = { id: 7, name: 'Licence', type: 1, value: 'D', attachments: [stored] }

test.each([
  ['says nothing of a file where the server did not', { is_enabled_attachment: 1, attachments: null }, undefined],
  ['says that there is none, as the server did', { is_enabled_attachment: 1, attachments: [] }, []],
  ['says that there is none where none can be', { is_enabled_attachment: 0, attachments: undefined }, []],
])('%s', (_, rules, attachments) => {
  // Undefined and an empty list must stay apart here: the first leaves a possible file alone, the
  // second has it deleted.
  expect(updatesOf(customFields([{ ...licence, ...rules }]))[0]?.attachments).toEqual(attachments)
})

test.each([
  ['keeps a file that is left alone', {}, [{ file_name: 'letter.pdf' }]],
  ['gives up one that was removed', { attachments: [] }, []],
  ['sends a new one', { attachments: [], picked: [picked] }, [{ attachment: 'QUJD', file_name: 'card.png' }]],
])('%s', (_, change, attachments) => {
  // The change is laid on after customFields, the way filledWith lays on an entry. Comparing the
  // whole result also covers the id and the value.
  const [field] = customFields(licence)
  expect(updatesOf(field ? [{ ...field, ...change }] : [])).toEqual([{ id: 7, value: 'D', attachments }])
})

test.each<[string, object, string[]]>([
  ['a value', { is_required: 1, value: '' }, ['Licence']],
  ['a file', { is_enabled_attachment: '1', is_required_attachment: 1, attachments: null }, ['Licence Attachments']],
  ['nothing where no file can be given', { is_required_attachment: 1, attachments: [] }, []],
  ['nothing where a value is optional', { value: null }, []],
  ['nothing of a type without an input', { is_required: 1, value: null, type: 9 }, []],
])('misses %s', (_, change, names) => {
  // Here the change goes in before customFields, so flags written as 1 or as "1" are both read.
  expect(missingIn(customFields([{ ...licence, ...change }]))).toEqual(names)
})
