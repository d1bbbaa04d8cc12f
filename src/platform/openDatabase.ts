export { openDatabaseAsync as openDatabase } from 'expo-sqlite'
