/*
 * Checks how stored choices become option identifiers and how fields are then put into words, with
 * options whose texts look like identifiers.
 */
import { customFields, customFieldText } from './customFields'

/**
 * Identifiers run one ahead of the texts: '2' is the identifier of the option '1' and also the
 * text of option 3. The identifier has to win.
 */
const children = ['0', '1', '2', '3'].map((value, index) => ({ id: index + 1, value }))
const meals = [
  { id: 1, value: null },
  { id: 2, value: 'No beef' },
]

test.each([
  ['an identifier, though another choice has the same text', { value: '2', select_options: children }, '2', '1'],
  ['a text that is no identifier', { value: '0', select_options: children }, 1, '0'],
  ['a text', { value: 'No beef', select_options: meals }, 2, 'No beef'],
  ['nothing, though a choice has no text', { value: null, select_options: meals }, null, ''],
  ['what is no choice any more', { value: 9, select_options: children }, 9, '9'],
  ['what this version has no input for', { type: 4, value: [1, 3], select_options: children }, [1, 3], ''],
  ['a number without choices', { value: 2024, select_options: null }, 2024, '2024'],
])('an extra field holds %s', (_, written, value, text) => {
  const fields = customFields([written])
  expect(fields).toMatchObject([{ value }])
  // Reading a second time must change nothing: '0' has become 1, which now counts as an
  // identifier.
  expect(customFields(fields)).toEqual(fields)
  expect(fields.map(customFieldText)).toEqual([text])
})

it('keeps a file that comes without its list', () => {
  expect(customFields({ id: 7, attachments: { file_name: 'letter.pdf' } })).toMatchObject([
    { id: 7, attachments: [{ file_name: 'letter.pdf' }] },
  ])
})
