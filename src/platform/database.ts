import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'

/** Goes up when a table changes. Whatever an older version kept is then given up. */
const SCHEMA_VERSION = 14

// The attachments stand last: reading the columns before them doesn't touch the pages that they fill.
const TABLES = `
  CREATE TABLE drafts (
    kind TEXT NOT NULL,
    id INTEGER NOT NULL,
    created_by TEXT NOT NULL,
    user_id TEXT NOT NULL,
    created_at TEXT NOT NULL,
    content TEXT NOT NULL,
    attachments TEXT NOT NULL,
    PRIMARY KEY (kind, id)
  );
`

async function openFile(): Promise<SQLiteDatabase> {
  const file = await openDatabaseAsync('tavlo.db')
  const found = await file.getFirstAsync<{ user_version: number }>('PRAGMA user_version')
  if (found?.user_version !== SCHEMA_VERSION)
    await file.execAsync(`
      BEGIN;
      DROP TABLE IF EXISTS drafts;
      ${TABLES}
      PRAGMA user_version = ${SCHEMA_VERSION};
      COMMIT;
    `)
  return file
}

let opened: Promise<SQLiteDatabase> | undefined

/** The records that are too many or too large for the key-value store. Opened when first asked for. */
export function database(): Promise<SQLiteDatabase> {
  opened ??= openFile().catch((error) => {
    opened = undefined
    throw error
  })
  return opened
}
