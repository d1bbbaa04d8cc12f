import { existsSync } from 'node:fs'
import { join } from 'node:path'

import type { ExpoConfig } from 'expo/config'

// Some of the tools that Xcode and Gradle run don't read .env.local by themselves, and others only after this file.
const ownSettings = join(__dirname, '.env.local')
if (!process.env.EXPO_NO_DOTENV && existsSync(ownSettings)) process.loadEnvFile(ownSettings)

const env = process.env

/** A setting for which the application knows only these values. */
function choice(name: string, usual: string, ...others: string[]): string {
  const chosen = env[name] || usual
  if (![usual, ...others].includes(chosen)) throw new Error(`${name} can only be ${[usual, ...others].join(', ')}`)
  return chosen
}

/** The identifier of the build decides which server it talks to. */
const variant = choice('TAVLO_VARIANT', 'development', 'staging', 'prelive', 'production')
const isDevelopment = variant === 'development'
const ending = variant === 'production' ? '' : `.${variant}`
const androidIdentifier = `com.korvane.tavlomy${ending}`
const iosIdentifier = choice('TAVLO_IOS_IDENTIFIER', 'com.korvane.tavlomy', 'com.kor-vane.tavlomy') + ending

const missing: string[] = []

/** A setting without which no release can be made. */
function needed(name: string, inDevelopment = ''): string {
  if (!env[name] && !isDevelopment) missing.push(name)
  return env[name] || inDevelopment
}

/** A setting that a company may do without: its releases then leave out what it serves. */
const optional = (name: string, inDevelopment = ''): string => env[name] || (isDevelopment ? inDevelopment : '')

/** Shared with the partners whose mini-apps receive the user's name and address: 32 bytes as URL-safe base64. */
const partnerKey = optional('TAVLO_PARTNER_KEY', 'ZGV2ZWxvcG1lbnQta2V5LW9mLTMyLWNoYXJhY3RlcnM=')

/** Google's own file about the deployment. Without it no push message reaches Android. */
const googleServicesFile = needed('TAVLO_GOOGLE_SERVICES_FILE')

/**
 * What differs between deployments. In development, an address that starts with "/" is a page of the development server.
 */
const settings = {
  /** TAVLO_STAGING_SERVER, TAVLO_PRELIVE_SERVER or TAVLO_PRODUCTION_SERVER. */
  servers: isDevelopment ? {} : { [variant]: needed(`TAVLO_${variant.toUpperCase()}_SERVER`) },
  /** The site below which "Privacy Policy" and "Terms" stand. */
  legalPages: needed('TAVLO_LEGAL_PAGES', '/pages'),
  feedbackForm: needed('TAVLO_FEEDBACK_FORM', '/pages/feedback'),
  /** By which analytics recognises the pages of the insurance partner. */
  insuranceSiteHost: optional('TAVLO_INSURANCE_SITE_HOST', '/pages/insurance'),
  /** Google tells in which country a position lies, unless a service that answers alike takes its place. */
  googleGeocodeKey: env.TAVLO_GEOCODE_SERVICE ? optional('TAVLO_GEOCODE_KEY') : needed('TAVLO_GEOCODE_KEY'),
  geocodeService:
    env.TAVLO_GEOCODE_SERVICE ||
    (isDevelopment ? '/development/geocode' : 'https://maps.googleapis.com/maps/api/geocode/json'),
  hasGoogleServices: googleServicesFile !== '',
  supportEmail: optional('TAVLO_SUPPORT_EMAIL', 'support@tavlo.example'),
  /** Suggests places while an address is typed. */
  googlePlacesKey: { ios: optional('TAVLO_PLACES_KEY_IOS'), android: optional('TAVLO_PLACES_KEY_ANDROID') },
  /** The sign-in with Google. An iPhone needs both. */
  googleWebClientId: optional('TAVLO_GOOGLE_CLIENT_ID', 'development'),
  googleIosClientId: optional('TAVLO_GOOGLE_IOS_CLIENT_ID'),
  microsoftClientId: optional('TAVLO_MICROSOFT_CLIENT_ID', '00000000-0000-0000-0000-000000000000'),
  partnerKey,
  /** Where the partners' mini-apps are opened, each below its identifier. */
  miniApps: partnerKey && needed('TAVLO_MINI_APPS', '/pages/mini-apps'),
}

if (missing.length) throw new Error(`A ${variant} build needs these settings, too: ${missing.join(', ')}`)

/** The company's server names the oldest version that it lets in. */
const version = env.TAVLO_VERSION || '3.1.0'

/** The stores want a higher number with every release. */
const buildNumber = env.TAVLO_BUILD_NUMBER || '1'

/** Where the application fetches its updates. It installs only what the owner of the certificate has signed. */
const updates = { url: env.TAVLO_UPDATE_URL, certificate: env.TAVLO_UPDATE_CERTIFICATE }
if (updates.url && !updates.certificate) throw new Error('TAVLO_UPDATE_URL needs TAVLO_UPDATE_CERTIFICATE beside it')

/** What the phone tells the user when the application first asks. */
const purposes = {
  camera:
    'Tavlo uses the camera to photograph receipts and documents that you attach, to take your profile picture, and to scan QR codes.',
  photos: 'Tavlo opens your photos so that you can attach a picture to a request or choose your profile picture.',
  savingPhotos: 'Tavlo keeps the pictures that you take for a request among your photos, too.',
  contacts: "Tavlo adds a colleague's details to your contacts when you ask it to.",
  location: 'Tavlo checks that you are at your workplace when you clock in, and in which country you use the store.',
  /** Nobody is ever asked. The App Store wants the text, since the library that finds positions could ask. */
  motion: 'Tavlo finds your position when you clock in. It never follows how you move.',
  faceId: 'Tavlo uses Face ID so that you can sign in without typing your password.',
}

/** Google returns to an iPhone by the client identifier written backwards. */
const googleIosScheme = settings.googleIosClientId.split('.').reverse().join('.')
const googleSignIn: ExpoConfig['plugins'] = googleIosScheme
  ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleIosScheme }]]
  : []

const LAUNCHER = './src/resources/assets/launcher'
const ORANGE = '#ff9d00'

const FONTS = './src/resources/assets/fonts'
const roboto = [
  { path: `${FONTS}/Roboto-Regular.ttf`, weight: 400 },
  { path: `${FONTS}/Roboto-Medium.ttf`, weight: 500 },
  { path: `${FONTS}/Roboto-Bold.ttf`, weight: 700 },
]
const iconFont = `${FONTS}/Tavlo-Fonticon.ttf`

const config: ExpoConfig = {
  name: 'Tavlo',
  slug: 'tavlo',
  version,
  scheme: 'tavloapp',
  orientation: 'portrait',
  icon: `${LAUNCHER}/icon.png`,
  // Also where the phone is dark, and before the first screen is drawn.
  userInterfaceStyle: 'light',
  backgroundColor: '#ffffff',
  ios: {
    bundleIdentifier: iosIdentifier,
    buildNumber,
    // Whose certificate signs the application; without it Xcode asks.
    appleTeamId: env.TAVLO_APPLE_TEAM,
    infoPlist: {
      NSContactsUsageDescription: purposes.contacts,
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: isDevelopment },
    },
  },
  android: {
    package: androidIdentifier,
    versionCode: Number(buildNumber),
    googleServicesFile: googleServicesFile || undefined,
    // The Microsoft sign-in returns to it. An iPhone knows an application by its identifier anyway.
    scheme: androidIdentifier,
    adaptiveIcon: { foregroundImage: `${LAUNCHER}/adaptive-icon.png`, backgroundColor: ORANGE },
    permissions: [
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.READ_CONTACTS',
      'android.permission.WRITE_CONTACTS',
    ],
    // Libraries ask for these; nothing in the application uses them.
    blockedPermissions: [
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: `${LAUNCHER}/favicon.png` },
  runtimeVersion: { policy: 'appVersion' },
  updates: updates.url
    ? {
        url: updates.url,
        codeSigningCertificate: updates.certificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // The application itself asks the user first. Only one that can't start any more fetches its update unasked.
        checkAutomatically: 'ON_ERROR_RECOVERY',
      }
    : { enabled: false },
  plugins: [
    ['./plugins/withRegisteredName', 'velmora'],
    './plugins/withMailQuery',
    './plugins/withKotlinFiles',
    './plugins/withTrustedPages',
    './plugins/withTappedMessages',
    './plugins/withPlainNetworking',
    // The key file that signs releases for Android. Gradle reads TAVLO_KEYSTORE_PASSWORD, TAVLO_KEY_ALIAS and
    // TAVLO_KEY_PASSWORD itself, so that no file holds them.
    ['./plugins/withReleaseKey', env.TAVLO_KEYSTORE],
    ['expo-build-properties', { android: { usesCleartextTraffic: isDevelopment } }],
    ['expo-splash-screen', { image: `${LAUNCHER}/splash.png`, backgroundColor: '#ffffff' }],
    [
      'expo-font',
      {
        android: { fonts: [iconFont, { fontFamily: 'Roboto', fontDefinitions: roboto }] },
        ios: { fonts: [iconFont, ...roboto.map(({ path }) => path)] },
      },
    ],
    [
      'expo-notifications',
      {
        icon: `${LAUNCHER}/notification.png`,
        color: ORANGE,
        defaultChannel: 'default',
        mode: isDevelopment ? 'development' : 'production',
      },
    ],
    ['expo-secure-store', { faceIDPermission: purposes.faceId }],
    [
      'expo-image-picker',
      { cameraPermission: purposes.camera, photosPermission: purposes.photos, microphonePermission: false },
    ],
    [
      'expo-media-library',
      { photosPermission: purposes.photos, savePhotosPermission: purposes.savingPhotos, granularPermissions: [] },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: purposes.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: purposes.motion,
      },
    ],
    'expo-sqlite',
    ...googleSignIn,
  ],
  experiments: { reactCompiler: true },
  extra: {
    settings,
    /** A browser isn't told by which identifier a phone knows the application. */
    identifier: androidIdentifier,
    // src/app holds no routes named after files; without this the tools take it for them.
    router: { root: 'app' },
    /** Set when an update is published that nobody may go on without. */
    isMandatoryUpdate: Boolean(env.TAVLO_MANDATORY_UPDATE),
  },
}

export default config
