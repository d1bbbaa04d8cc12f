import Constants from 'expo-constants'

import { device } from './device'
import { developmentServer } from './developmentServer'

type Environment = 'development' | 'staging' | 'prelive' | 'production'

/** The settings of a deployment, as `app.config.ts` describes them. What a company does without is "". */
export interface Settings {
  /** The build's own. */
  servers: Partial<Record<Environment, string>>
  legalPages: string
  feedbackForm: string
  supportEmail: string
  googlePlacesKey: { ios: string; android: string }
  geocodeService: string
  googleGeocodeKey: string
  googleWebClientId: string
  googleIosClientId: string
  /** Whether the build holds Google's file about the deployment, which push messages need on Android. */
  hasGoogleServices: boolean
  microsoftClientId: string
  partnerKey: string
  miniApps: string
  insuranceSiteHost: string
}

export const settings = Constants.expoConfig?.extra?.settings as Settings

/** Which server an installed build talks to follows from its bundle identifier alone. */
export function environmentOf(bundleId: string): Environment {
  const [, ending] = bundleId.match(/^com\.(?:korvane|kor-vane)\.tavlomy(?:\.(staging|prelive))?$/) ?? [
    '',
    'development',
  ]
  return (ending as Environment | undefined) ?? 'production'
}

const environment = environmentOf(device.bundleId)
/** Whether the application talks to a development server. */
export const isDevelopment = environment === 'development'

const versionNumber = `${device.readableVersion}-231116`
/** Pages that the development server stands in for have an address without a host. */
const page = (address: string) => (address.startsWith('/') ? developmentServer() + address.slice(1) : address)

export const AppConfig = {
  API_URL: isDevelopment ? developmentServer() : (settings.servers[environment] ?? ''),
  API_CONFIG: { TIMEOUT: 60000 },
  VERSION_NUMBER: versionNumber,
  VERSION: `Version ${versionNumber}`,
  PRIVACY_POLICY: page(`${settings.legalPages}/legal/privacy-notice-en`),
  TERMS: page(`${settings.legalPages}/legal/terms-and-conditions`),
  GOOGLE_API_KEY: device.platform === 'ios' ? settings.googlePlacesKey.ios : settings.googlePlacesKey.android,
  GOOGLE_WEB_CLIENT_ID: settings.googleWebClientId,
  MICROSOFT_CLIENT_ID: settings.microsoftClientId,
  SUPPORT_EMAIL: settings.supportEmail,
  PAGINATION_SIZE: 30,
  APP_URL_SCHEME: 'tavloapp://',
  GOOGLE_GEOCODE_API_KEY: settings.googleGeocodeKey,
} as const

export const FEEDBACK_FORM = page(settings.feedbackForm)
export const GEOCODE_SERVICE = page(settings.geocodeService)
export const MINI_APPS = page(settings.miniApps)
/** A company without the partner has no page there. */
export const INSURANCE_SITE_HOST = settings.insuranceSiteHost || 'insurance.invalid'
