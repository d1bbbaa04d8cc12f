/*
 * Puts promises around sql.js, whose calls are synchronous, so that code written for the phone's
 * database can await them. Both reads step a prepared statement to its end.
 */
import type { Database, SqlValue } from 'sql.js'

/** For tests: a real database in place of the phone's. */
export function asPhoneDatabase(file: Database) {
  function all(statement: string, ...values: SqlValue[]) {
    const rows = []
    const prepared = file.prepare(statement, values)
    while (prepared.step()) rows.push(prepared.getAsObject())
    // sql.js keeps a statement's memory until it is freed.
    prepared.free()
    return rows
  }
  const execAsync = async (statements: string) => void file.exec(statements)
  return {
    execAsync,
    getAllAsync: async (statement: string, ...values: SqlValue[]) => all(statement, ...values),
    // Null, not undefined, when no row matches.
    getFirstAsync: async (statement: string, ...values: SqlValue[]) => all(statement, ...values)[0] ?? null,
    withTransactionAsync: async (work: () => Promise<void>) => {
      file.exec('BEGIN')
      await work()
      file.exec('COMMIT')
    },
  }
}
