/* global jest */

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

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'))

jest.mock('expo-media-library', () => ({ requestPermissionsAsync: async () => ({ granted: false }) }))

jest.mock('expo-constants', () => ({ __esModule: true, default: { expoConfig: require('./app.config').default } }))
