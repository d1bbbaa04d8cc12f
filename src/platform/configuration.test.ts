/*
 * Loads the application's configuration under made-up environment variables and looks at what each
 * variant holds. The last test hands that result to the browser's device module, to see that the
 * bundle identifier still leads back to the variant.
 */
import type { ExpoConfig } from 'expo/config'

import { environmentOf } from './configuration'

const SERVER = 'TAVLO_PRODUCTION_SERVER'
const NEEDED = ['TAVLO_GOOGLE_SERVICES_FILE', SERVER, 'TAVLO_LEGAL_PAGES', 'TAVLO_FEEDBACK_FORM', 'TAVLO_GEOCODE_KEY']

/** What a build with these settings knows of itself. */
function build(variant: string, given: string[] = []): ExpoConfig {
  // A cached configuration would still hold the variables of the build before.
  jest.resetModules()
  const before = process.env
  process.env = { ...before, ...Object.fromEntries(given.map((name) => [name, 'own'])), TAVLO_VARIANT: variant }
  try {
    return jest.requireActual('../../app.config').default
  } finally {
    process.env = before
  }
}

/**
 * One text for each setting: 'own' is split into letters and joined again, { ios: 'a', android:
 * 'b' } becomes 'ab', and a boolean ''.
 */
const textsOf = ({ extra }: ExpoConfig): string[] =>
  Object.values(extra?.settings).flatMap((value) => Object.values(Object(value)).join(''))

it('names all that a release lacks, and gives it nothing of development', () => {
  expect(() => build('production')).toThrow(NEEDED.join(', '))
  // toThrow looks for a part of the message, so the missing names must stand together in this
  // order.
  expect(() => build('production', [SERVER])).toThrow(NEEDED.filter((name) => name !== SERVER).join(', '))
  const development = textsOf(build('development'))
  expect(textsOf(build('production', NEEDED)).filter((text) => text && development.includes(text))).toEqual([])
})

it.each(['development', 'production'])('a browser knows that it runs a %s build', (variant) => {
  // Nothing that is meant for phones gets there.
  const expoConfig = { ...build(variant, NEEDED), ios: undefined, android: undefined }
  jest.doMock('expo-constants', () => ({ __esModule: true, default: { expoConfig } }))
  Object.assign(globalThis, { navigator: { userAgent: '' } })
  const { device } = jest.requireActual('./device.web')
  expect(environmentOf(device.bundleId)).toBe(variant)
})
