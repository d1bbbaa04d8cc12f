const expo = require('eslint-config-expo/flat')
const { defineConfig, globalIgnores } = require('eslint/config')

/** Imports point downwards: a folder of src knows nothing of those that are named beside it. */
const unknownTo = {
  features: ['app'],
  requests: ['app', 'features'],
  ui: ['app', 'features', 'requests'],
  api: ['app', 'features', 'requests', 'ui'],
  actions: ['app', 'features', 'requests', 'ui'],
  reducers: ['app', 'features', 'requests', 'ui'],
  platform: ['app', 'features', 'requests', 'ui', 'api', 'actions', 'reducers'],
  texts: ['app', 'features', 'requests', 'ui', 'api', 'actions', 'reducers'],
}

const zones = Object.entries(unknownTo).flatMap(([folder, others]) =>
  others.map((other) => ({
    target: `./src/${folder}`,
    from: `./src/${other}`,
    message: `src/${folder} stands below src/${other}.`,
    // What comes from outside is read in one way, wherever it arrives.
    except: other === 'api' ? ['./readers.ts'] : [],
  })),
)

module.exports = defineConfig([
  globalIgnores(['dist', 'android', 'ios', 'test-results', '.expo']),
  expo,
  {
    rules: {
      'import/no-restricted-paths': [
        'error',
        { zones: [...zones, { target: './src', from: ['./server', './e2e', './scripts'] }] },
      ],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      'react/forbid-elements': [
        'error',
        { forbid: [{ element: 'Image', message: 'A `Picture` says what it shows.' }] },
      ],
      // It takes a load whose answer comes later for a change at once.
      'react-hooks/set-state-in-effect': 'off',
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
      // Tables of scenes and tools add to interfaces that are declared elsewhere.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { args: 'after-used', ignoreRestSiblings: true }],
    },
  },
  {
    // What a reader gives needs no second look. Devices give less than their types promise.
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    ignores: ['src/platform/**'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-unnecessary-condition': 'error',
      '@typescript-eslint/no-unnecessary-type-conversion': 'error',
      '@typescript-eslint/restrict-template-expressions': ['error', { allowNumber: true }],
    },
  },
])
