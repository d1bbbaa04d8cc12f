/*
 * Builds the headers of a call from device data, an optional token and the caller's extras; the
 * start time is fixed once, at loading.
 */
import { AppConfig } from '../platform/configuration'
import { device, readUniqueId } from '../platform/device'

const EIGHT_HOURS = 8 * 60 * 60 * 1000

/** The time at UTC+8 as "YYYY-MM-DDTHH:mm:ss". */
const serverTime = (now: number): string => new Date(now + EIGHT_HOURS).toISOString().slice(0, 19)

/** The server expects the time at which the application started, not that of the call. */
const startTime = serverTime(Date.now())

/**
 * Calls made before the ID is read, or after reading it has failed, carry this initial value.
 */
let deviceId = ''
readUniqueId().then(
  (id) => (deviceId = id),
  () => {},
)

export type RequestHeaders = Record<string, string>

/**
 * `extra` is spread last, so it can replace any header, even `Authorization`. Without a token that
 * header is left out.
 */
export function requestHeaders(token?: string | null, extra: RequestHeaders = {}): RequestHeaders {
  return {
    'Content-Type': 'application/json',
    Source: 'VELMORA_MOBILE_EMPLOYEE_APP',
    Accept: 'application/json',
    Language: 'en',
    dataType: 'json',
    'User-Agent': `${device.platform}/${device.osVersion}`,
    'Accept-Language': 'en',
    'App-Version': `${device.platform}-${AppConfig.VERSION_NUMBER}`,
    'X-Header-DeviceID': deviceId,
    Timezone: device.timeZone,
    Timestamp: startTime,
    ...(token ? { Authorization: `Bearer ${token}` } : {}),
    ...extra,
  }
}
