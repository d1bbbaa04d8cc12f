// Most users live there.
process.env.TZ = 'Asia/Kuala_Lumpur'

const node = {
  testEnvironment: 'node',
  transform: { '\\.ts$': ['babel-jest', { presets: ['babel-preset-expo'], caller: { name: 'node' } }] },
}

module.exports = {
  // Other checks may keep the processor busy.
  testTimeout: 60_000,
  projects: [
    {
      // As on a phone.
      displayName: 'application',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      setupFiles: ['<rootDir>/jest.setup.js'],
      // Libraries for phones come untranslated, except the tools that translate them.
      transformIgnorePatterns: ['/node_modules/(react-native-reanimated/plugin|@react-native/babel-preset|@babel)/'],
    },
    { ...node, displayName: 'server', testMatch: ['<rootDir>/server/**/*.test.ts'] },
    { ...node, displayName: 'native', testMatch: ['<rootDir>/plugins/**/*.test.ts'] },
  ],
}
