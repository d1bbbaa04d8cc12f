import type { SQLiteDatabase } from 'expo-sqlite'

import { bugsnagNotify } from './crashReports'
import { inOneTab } from './inOneTab'
import { openDatabase } from './openDatabase'

/**
 * What each version of the file adds to the one before. What users have stored has to survive, so a step is never
 * changed once it has been released: whatever comes is a further step, and only adds.
 */
const STEPS: [version: number, statements: string][] = [
  [
    14,
    // The attachments stand last: reading the columns before them doesn't touch the pages that they fill.
    `CREATE TABLE drafts (
      kind TEXT NOT NULL,
      id INTEGER NOT NULL,
      created_by TEXT NOT NULL,
      user_id TEXT NOT NULL,
      created_at TEXT NOT NULL,
      content TEXT NOT NULL,
      attachments TEXT NOT NULL,
      PRIMARY KEY (kind, id)
    )`,
  ],
  // The starred colleagues, by the identifier of their employment.
  [15, 'CREATE TABLE favourites (id TEXT PRIMARY KEY NOT NULL)'],
  // That a draft may have been sent stands in a row of its own: beside the attachments it would have them written anew.
  [
    16,
    `INSERT INTO drafts SELECT DISTINCT 'sent', id, '', '', '', '{}', '[]' FROM drafts
      WHERE json_extract(content, '$.may_be_sent')`,
  ],
]

/**
 * Brings a file up to date by the steps that it lacks. The file of a newer application lacks nothing, and stays as it
 * is.
 */
export async function upgrade(file: SQLiteDatabase, steps = STEPS): Promise<void> {
  const found = await file.getFirstAsync<{ user_version: number }>('PRAGMA user_version')
  for (const [version, statements] of steps) {
    if (version <= (found?.user_version ?? 0)) continue
    await file.withTransactionAsync(() => file.execAsync(`${statements}; PRAGMA user_version = ${version}`))
  }
}

async function openFile(): Promise<SQLiteDatabase> {
  const file = await openDatabase('tavlo.db')
  await upgrade(file)
  return file
}

let opened: Promise<SQLiteDatabase> | undefined

/** The device's database, which is opened when it is first asked for. */
export function database(): Promise<SQLiteDatabase> {
  opened ??= openFile().catch((error) => {
    opened = undefined
    throw error
  })
  return opened
}

type Values = (string | number)[]

const run = inOneTab('tavlo.db', async ([statement, ...values]: [string, ...Values]) =>
  (await database()).getAllAsync(statement, ...values),
)

/**
 * Has the device's database run a statement, and yields the rows that it finds. The database holds the records that are
 * too many or too large for the key-value store. Fails with the database's error.
 */
export const query = <Row>(statement: string, ...values: Values) => run([statement, ...values]) as Promise<Row[]>

/**
 * Opens the database early, for a form that will have to be kept: by then there may be no connection that brings a
 * browser the code.
 */
export const prepareDatabase = () => void query('SELECT 1').catch(bugsnagNotify)
