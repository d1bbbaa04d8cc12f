/* global jest */

// Tests build upon the settings of development, whatever releases are made with.
process.env.EXPO_NO_DOTENV = '1'

// What the application would still look at seconds later keeps no test from ending.
const startTimer = globalThis.setTimeout
globalThis.setTimeout = (...timer) => startTimer(...timer).unref()

// What a phone keeps is kept in memory here.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

jest.mock('expo-secure-store', () => {
  const kept = new Map()
  return {
    getItemAsync: async (key) => kept.get(key) ?? null,
    setItemAsync: async (key, text) => void kept.set(key, text),
    deleteItemAsync: async (key) => void kept.delete(key),
  }
})

// Other checks may keep the processor busy.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({ asyncUtilTimeout: 30_000 })
  return library
})

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'))

// Their phone halves are asked for at once.
jest.mock('react-native-webview', () => ({}))
jest.mock('react-native-blob-util', () => ({ fs: {}, android: {}, ios: {}, MediaCollection: {} }))

jest.mock('expo-media-library', () => ({ requestPermissionsAsync: async () => ({ granted: false }) }))

jest.mock('expo-constants', () => ({ __esModule: true, default: { expoConfig: require('./app.config').default } }))
