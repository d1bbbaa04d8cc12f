/*
 * Generates the native projects for real and reads the files that come out, to check what the
 * configuration and its plugins have put there. Each test first makes a project folder of its own
 * with copyProject, then runs the tools in it as separate processes, and only then looks at the
 * manifest, the Gradle file, the property list and the sources. Because no two tests share a
 * folder, they can run at the same time; they share only the scratch folder around them.
 */
import { execFile } from 'node:child_process'
import { cpSync, existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { promisify } from 'node:util'

import plist from '@expo/plist'
import { AndroidConfig, IOSConfig } from 'expo/config-plugins'

const root = resolve(__dirname, '..')
const scratch = mkdtempSync(join(tmpdir(), 'tavlo-native-'))
// The tools leave their temporary files behind.
process.env.TMPDIR = scratch
// Goes once all tests are over. The links inside are removed as links, so the folders of the
// repository that they point to stay.
afterAll(() => rmSync(scratch, { recursive: true }))

/** What a company sets for its releases. */
const release = `
TAVLO_VERSION=4.2.0
TAVLO_BUILD_NUMBER=42
TAVLO_KEYSTORE=release.keystore
TAVLO_GOOGLE_SERVICES_FILE=google-services.json
TAVLO_LEGAL_PAGES=https://company.example
TAVLO_FEEDBACK_FORM=https://company.example/feedback
TAVLO_GEOCODE_KEY=key
TAVLO_STAGING_SERVER=https://staging.company.example/
TAVLO_PRELIVE_SERVER=https://prelive.company.example/
TAVLO_PRODUCTION_SERVER=https://production.company.example/`

/** What is left empty counts as missing. */
const blank = `
TAVLO_VERSION=
TAVLO_BUILD_NUMBER=`

/** Runs a tool as a terminal, Xcode or Gradle would. For a test, it would leave the project's settings out. */
const runIn = (cwd: string, tool: string, ...args: string[]) =>
  promisify(execFile)(process.execPath, [join(root, 'node_modules', tool), ...args], {
    cwd,
    env: { ...process.env, NODE_ENV: 'production', CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  })

/** The project in a folder of its own, with a variant's settings. */
function copyProject(name: string, variant: string, settings: string) {
  // The name must be new for each test, since mkdirSync fails on a folder that exists.
  const project = join(scratch, name)
  mkdirSync(project)
  // A copy, because generating a project may rewrite this file, and through a link that would
  // change the repository's own.
  cpSync(join(root, 'package.json'), join(project, 'package.json'))
  for (const name of ['node_modules', 'app.config.ts', 'plugins', 'src', 'index.ts']) {
    symlinkSync(join(root, name), join(project, name))
  }
  writeFileSync(join(project, 'google-services.json'), '{}')
  // The settings begin with a line break, which ends the line of the variant:
  // TAVLO_VARIANT=staging, then TAVLO_VERSION=4.2.0 and so on.
  writeFileSync(join(project, '.env.local'), `TAVLO_VARIANT=${variant}${settings}`)
  return project
}

/**
 * Compared as a whole and in this order, so a permission that a library brings along fails the
 * test until it is listed here.
 */
const PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'CAMERA',
  'INTERNET',
  'READ_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'VIBRATE',
  'WRITE_CONTACTS',
  'WRITE_EXTERNAL_STORAGE',
]
/**
 * The middle parts of the keys in the property list: Camera stands for NSCameraUsageDescription.
 * Here too, order and completeness count.
 */
const PURPOSES = ['Camera', 'Contacts', 'FaceID', 'LocationWhenInUse', 'Motion', 'PhotoLibraryAdd', 'PhotoLibrary']

// Each row gives a variant and the identifier that its application must have on both platforms.
// Only production goes without a suffix.
test.concurrent.each([
  ['development', 'com.korvane.tavlomy.development'],
  ['staging', 'com.korvane.tavlomy.staging'],
  ['prelive', 'com.korvane.tavlomy.prelive'],
  ['production', 'com.korvane.tavlomy'],
])(
  'the projects of a %s build',
  async (variant, identifier) => {
    const isDevelopment = variant === 'development'
    // Development gets empty settings, so it shows the defaults: version 3.1.0 and build 1 instead
    // of 4.2.0 and 42.
    const project = copyProject(variant, variant, isDevelopment ? blank : release)
    await runIn(project, 'expo/bin/cli', 'prebuild', '--no-install')

    const manifest = await AndroidConfig.Manifest.readAndroidManifestAsync(
      await AndroidConfig.Paths.getAndroidManifestAsync(project),
    )
    const permissions = manifest.manifest['uses-permission'] ?? []
    // An entry with tools:node instructs the merging of manifests, for instance to remove a
    // permission, and so doesn't count as one that is asked for.
    const wanted = permissions.filter(({ $ }) => !('tools:node' in $))
    const { contents: gradle } = await AndroidConfig.Paths.getAppBuildGradleAsync(project)
    const { contents: activity } = await AndroidConfig.Paths.getMainActivityAsync(project)
    expect(await AndroidConfig.Package.getApplicationIdAsync(project)).toBe(identifier)
    expect(wanted.map(({ $ }) => $['android:name'].replace('android.permission.', ''))).toEqual(PERMISSIONS)
    expect(AndroidConfig.Scheme.getSchemesFromManifest(manifest)).toEqual(['tavloapp', identifier])
    // The manifest holds texts, hence 'true' or 'false' instead of a boolean.
    expect(AndroidConfig.Manifest.getMainApplicationOrThrow(manifest).$['android:usesCleartextTraffic']).toBe(
      String(isDevelopment),
    )
    // The line break belongs to the check; without it, 42 would also match 420.
    expect(gradle).toContain(`versionCode ${isDevelopment ? 1 : 42}\n`)
    expect(gradle).toContain(`versionName "${isDevelopment ? '3.1.0' : '4.2.0'}"\n`)
    // The debug build type names its key first, so the last mention is that of the release.
    // Without any mention the result is undefined and the test fails.
    expect(gradle.match(/signingConfig signingConfigs\.\w+/g)?.at(-1)).toBe(
      `signingConfig signingConfigs.${isDevelopment ? 'debug' : 'release'}`,
    )
    expect(activity).toContain('getMainComponentName(): String = "velmora"')
    const application = await AndroidConfig.Paths.getMainApplicationAsync(project)
    expect(application.contents).toMatch(/PackageList\(this\)\.packages\.apply \{\s+add\(TrustedPages\(\)\)/)
    // The pattern also checks the order: the factory for connections has to be set before React
    // Native loads.
    expect(application.contents).toMatch(
      /setOkHttpClientFactory[^]*addInterceptor\(SentOnce\([^]*loadReactNative\(this\)/,
    )
    for (const name of ['TrustedPages.kt', 'SentOnce.kt']) {
      // Without the m flag, ^ matches only the very start, so the package has to be the first line
      // of the file.
      expect(readFileSync(join(application.path, '..', name), 'utf8')).toMatch(new RegExp(`^package ${identifier}\n`))
    }
    // The listeners look for a message as soon as the activity starts.
    expect(activity).toMatch(/removeExtra\(.*MESSAGE_ID_KEY\)[^]*addOnNewIntentListener[^]*super\.onCreate\(/)

    const info = plist.parse(readFileSync(IOSConfig.Paths.getInfoPlistPath(project), 'utf8'))
    // Keys that don't fit the pattern give an empty list, which flatMap drops.
    const purposes = Object.keys(info).flatMap((key) => key.match(/^NS(\w+)UsageDescription$/)?.[1] ?? [])
    expect(IOSConfig.BundleIdentifier.getBundleIdentifierFromPbxproj(project)).toBe(identifier)
    expect(purposes).toEqual(PURPOSES)
    expect(info.CFBundleVersion).toBe(isDevelopment ? '1' : '42')
    expect(info.CFBundleShortVersionString).toBe(isDevelopment ? '3.1.0' : '4.2.0')
    // Other schemes may stand beside these two, unlike on Android, where the list is compared as a
    // whole.
    expect(IOSConfig.Scheme.getSchemesFromPlist(info)).toEqual(expect.arrayContaining(['tavloapp', identifier]))
    expect(info.NSAppTransportSecurity).toEqual({
      NSAllowsArbitraryLoads: false,
      NSAllowsLocalNetworking: isDevelopment,
    })
    // The cache has to be replaced before the root component starts.
    expect(IOSConfig.Paths.getAppDelegate(project).contents).toMatch(
      /URLCache\.shared = URLCache\(memoryCapacity: 0, diskCapacity: 0\)[^]*withModuleName: "velmora"/,
    )

    // What an installed application is told when Xcode or Gradle has built it.
    await runIn(project, 'expo-constants/scripts/getAppConfig.js', project, project)
    const { ios, extra } = JSON.parse(readFileSync(join(project, 'app.config'), 'utf8'))
    expect(ios.bundleIdentifier).toBe(identifier)
    expect(extra.settings.servers[variant]).toBe(isDevelopment ? undefined : `https://${variant}.company.example/`)
  },
  180_000,
)

test.concurrent(
  'whoever goes back to development leaves the settings of a release behind',
  async () => {
    // The settings in the file are those of a release; the environment given to the script below
    // says development and has to win over them.
    const project = copyProject('back', 'production', release)
    // Copied, not linked: Node follows the link of a script that it runs, so the script would take
    // the repository for its own place.
    cpSync(join(root, 'scripts'), join(project, 'scripts'), { recursive: true })
    // Nothing is built: it generates the project and names its options.
    await promisify(execFile)(process.execPath, [join(project, 'scripts/phone.mjs'), 'android', '--help'], {
      env: { ...process.env, TAVLO_VARIANT: 'development' },
    })
    expect(await AndroidConfig.Package.getApplicationIdAsync(project)).toMatch(/\.development$/)
    // With it, Gradle builds only the applications that it names.
    expect(existsSync(join(project, 'android/app/google-services.json'))).toBe(false)
  },
  180_000,
)
