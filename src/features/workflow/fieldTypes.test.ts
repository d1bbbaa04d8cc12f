/*
 * Checks the way of a value through the form: read from an earlier request, opened, checked for
 * blanks and sent. It also covers how a range follows its start and how a field is put into words.
 * The tests run the real readers and field types on one set of fields, with a fixed present so
 * that the expected dates hold on any day.
 */
import { startingAt } from './dateTimeRange'
import { linesOf } from './fieldTypes'
import { initialValues, missingFields, requestBody } from './form/formValues'
import { workflowDetailField, workflowTemplateField } from './WorkflowField'

/**
 * Months count from zero, so this is 29 February 2024. One minute later lies in another day and
 * month, which the default end of a period has to get right.
 */
const now = new Date(2024, 1, 29, 23, 59)

/**
 * Mandatory unless more says otherwise. The identifier is the label in lower case, which is how
 * values are keyed below.
 */
const field = (label: string, field_type: unknown, more?: object) =>
  workflowTemplateField({ field_id: label.toLowerCase(), label, field_type, is_mandatory: 1, ...more })

/**
 * Arrival has its type as a text, Category has choices without a usable text, and Signature has a
 * type that the application doesn't know.
 */
const fields = [
  field('Reason', 1),
  field('Arrival', '2'),
  field('Day', 3),
  field('Category', 4, { select_values: [null, { value: 'Loan' }, {}, { value: 24 }] }),
  field('Period', 5),
  field('Signature', 6),
]

/** What is sent, after a request with these values is opened in the form again. */
function sentAgain(...earlier: unknown[]) {
  // Matched to the fields by position; a row that is too short leaves the rest undefined.
  const details = fields.map(({ field_id }, index) => workflowDetailField({ field_id, field_value: earlier[index] }))
  const values = initialValues(fields, details, now)
  return {
    values: requestBody(7, fields, values).fields?.map(({ value }) => value),
    missing: missingFields(fields, values),
  }
}

const aPeriod = { start: '2024-03-01 09:00', end: '2024-03-01 17:00' }
/**
 * What an empty form sends: the present for times and dates, null for the others. The period
 * starts at 23:59 and ends a minute later, on 1 March.
 */
const present = [null, '23:59', '2024-02-29', null, { start: '2024-02-29 23:59', end: '2024-03-01 00:00' }, null]

// Where the third entry is undefined, the default parameter takes over and the values must be sent
// just as they came. Signature is mandatory but is not reported, as it has no input; its 'AR' is
// passed on untouched. A single space is sent as it is, yet counts as missing once trimmed.
test.each<[string, unknown[], unknown[] | undefined, string[]]>([
  ['an untouched form', [], present, ['Reason', 'Category']],
  ['what was filled in', ['New', '08:00', '2024-03-01', 'Loan', aPeriod, 'AR'], undefined, []],
  [
    'what was written in another way',
    [12, '08:00:00', '1 Mar 2024', '24', { start: '2024-03-01 09:00:00', end: '1 Mar 2024, 17:00' }, null],
    ['12', '08:00', '2024-03-01', 24, aPeriod, null],
    [],
  ],
  ['no values at all', [null, null, null, null, null, null], present, ['Reason', 'Category']],
  ['records in place of texts', [{}, {}, {}, {}, 'soon', null], present, ['Reason', 'Category']],
  [
    'blanks, and a choice that is no longer offered',
    [' ', '', '', 'Gift', {}, null],
    [' ', ...present.slice(1)],
    ['Reason', 'Category'],
  ],
])('the form sends %s', (_, earlier, values = earlier, missing) => {
  expect(sentAgain(...earlier)).toEqual({ values, missing })
})

// Only the blank half of the period is named. Without fields the member is undefined, and
// JSON.stringify drops it.
test('what is missing has the names that the form shows, and nothing else is asked for', () => {
  const optional = field('Notes', 1, { is_mandatory: false })
  const values = { reason: 'New', period: { start: aPeriod.start, end: '' } }
  expect(missingFields([...fields, optional], values)).toEqual(['Arrival', 'Day', 'Category', 'Period End'])
  expect(JSON.stringify(requestBody(7, [], {}))).toBe('{"template_id":7}')
})

// An end that equals the start is kept, since only an earlier one is moved.
test.each([
  ['2024-03-01 11:00', '2024-03-01 11:01'],
  ['2024-03-01 10:00', '2024-03-01 10:00'],
  ['2024-02-29 23:00', '2024-03-01 10:00'],
])('a range that ends at ten and then starts at %s ends at %s', (start, end) => {
  expect(startingAt(start, '2024-03-01 10:00')).toEqual({ start, end })
})

test.each([
  [1, 'Aisle 4', 'Field: Aisle 4'],
  [1, 12, 'Field: 12'],
  [2, '08:05:00', 'Field: 08:05'],
  [2, null, 'Field: '],
  [3, '2024-03-01', 'Field: 01 Mar 2024'],
  [5, aPeriod, 'Field Start: 01 Mar 2024, 09:00, Field End: 01 Mar 2024, 17:00, Total Time: 8 hours'],
  [5, null, 'Field Start: , Field End: '],
  [9, 'Signed', 'Field: Signed'],
  [9, { url: '' }, 'Field: '],
])('a field of type %s that holds %j is summed up', (field_type, field_value, expected) => {
  // Compared by identity, so only the row that holds aPeriod itself gets a readable total. The
  // others get a record, which must not add a line.
  const total_time = field_value === aPeriod ? '8 hours' : { hours: 8 }
  const lines = linesOf(workflowDetailField({ label: 'Field', field_type, field_value, total_time }))
  expect(lines.map(({ heading, content }) => `${heading}: ${content}`).join(', ')).toBe(expected)
})
