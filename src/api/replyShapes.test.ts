/*
 * Runs one table of odd server data through both readers, since the same value may be read as a
 * list or as a record.
 */
import { asList, asRecord } from './replyShapes'
import { replyOf } from './useCall'

interface Month {
  name?: string
  dates: string[]
}

/**
 * Naming `dates` here guarantees a list there in each case, even where the data is null or a bare
 * array.
 */
const readMonth = asRecord<Month>({ dates: [] })

test.each([
  [['1 May'], ['1 May'], { dates: [] }],
  [{ name: 'May', dates: ['1 May'] }, [], { name: 'May', dates: ['1 May'] }],
  [{ name: 'May', dates: {} }, [], { name: 'May', dates: [] }],
  [{ dates: [null, '1 May'] }, [], { dates: ['1 May'] }],
  [['1 May', null], ['1 May'], { dates: [] }],
  [{ dates: null }, [], { dates: [] }],
  [null, [], { dates: [] }],
  [undefined, [], { dates: [] }],
  ['', [], { dates: [] }],
])('%j is the list %j or the record %j', (data, list, record) => {
  const reply = replyOf({ status: 200, data })
  expect(asList(reply)).toMatchObject({ ok: true, data: list })
  expect(readMonth(reply)).toMatchObject({ ok: true, data: record })
})
