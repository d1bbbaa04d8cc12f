/** On a phone it is part of the application. */
export const loadDatabaseCode = async () => {}
