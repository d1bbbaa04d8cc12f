import type { ExpoConfig } from 'expo/config'

const SERVER = 'TAVLO_PRODUCTION_SERVER'
const NEEDED = [
  'TAVLO_GOOGLE_SERVICES_FILE',
  SERVER,
  'TAVLO_LEGAL_PAGES',
  'TAVLO_FEEDBACK_FORM',
  'TAVLO_INSURANCE_SITE_HOST',
  'TAVLO_GEOCODE_KEY',
]

/** All texts among the settings that a build gets from these. */
function build(variant: string, given: string[] = []): string[] {
  const before = process.env
  process.env = { ...before, ...Object.fromEntries(given.map((name) => [name, 'own'])), TAVLO_VARIANT: variant }
  try {
    let config: ExpoConfig | undefined
    jest.isolateModules(() => (config = jest.requireActual('../../app.config').default))
    return Object.values(config?.extra?.settings).flatMap((value) => Object.values(Object(value)).join(''))
  } finally {
    process.env = before
  }
}

it('names all that a release lacks, and gives it nothing of development', () => {
  expect(() => build('production')).toThrow(NEEDED.join(', '))
  expect(() => build('production', [SERVER])).toThrow(NEEDED.filter((name) => name !== SERVER).join(', '))
  const development = build('development')
  expect(build('production', NEEDED).filter((text) => text && development.includes(text))).toEqual([])
})
