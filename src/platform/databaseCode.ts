/** On a phone the code of the database is part of the application. */
export const loadDatabaseCode = async () => {}
