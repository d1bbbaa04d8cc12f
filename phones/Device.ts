import type { KeyObject } from 'node:crypto'

import type { Database } from 'sql.js'

/** Nothing answers there. */
const NOWHERE = 'http://localhost:1'

/** What says nothing about the application, or only that views can't be moved here in a native thread. */
const HARMLESS = /multiple possible URI schemes|source.uri should not be an empty string|adminDistance|loadUnpackers/

/** Native code whose answers the application does well without here. */
const NEEDLESS =
  /Accessibility|Animated|AppState|Badge|Blob|DeviceEvent|FeatureFlags|GoogleSignin|Notification|Sharing|StatusBar|dismiss|ensureDatabasePath|getIosId|getLastKnown|getPending|linkRootNode|preventAutoHide|removeWatch/

/** So Expo and React Native say that a native module isn't there. */
const MISSING_MODULE = /(?:native module|getEnforcing\(\.\.\.\):) '(\w+)'/

/** What a phone keeps while the application is closed, and how its user and its system answer. A flow may change it all. */
export class Device {
  readonly storage = new Map<string, string>()
  readonly keychain = new Map<string, string>()
  readonly biometricKeys = new Map<string, KeyObject>()
  readonly files = new Map<string, Uint8Array>()
  readonly databases = new Map<string, Database>()

  /** Milliseconds by which the clock is ahead. */
  ahead = 0
  isOffline = false
  /** Whether the application is the one that the user looks at. */
  isInFront = true
  /** Whether the application may know where the phone is. */
  isLocated = true
  /** Whether the sensor is shown the finger or the face that it knows. */
  isRecognised = true
  /** The size of what the user picks, in bytes. */
  pickedSize = 5000
  /** The push message by whose tap the application starts. */
  tapped: object | null = null
  /** What the update server offers. */
  update: object | undefined

  /** The phone's own alerts that wait for an answer, the one on top last: what each says, and what its buttons do. */
  alerts: { text: string; buttons: Record<string, () => void>; dismiss?: () => void }[] = []
  /** What the application has had native code do, such as "ExpoSharing.shareAsync [ 'file:///…' ]". */
  calls: string[] = []
  openRequests = 0
  /** The native modules and functions that the application needs and that have no stand-in. */
  readonly unanswered = new Set<string>()
  private readonly errors = new Set<string>()

  /** Tells the application what has happened to the phone. */
  tell: (event: string, payload?: object) => void = () => {}

  constructor(readonly platform: 'android' | 'ios') {}

  /** Another application comes in front of this one, or leaves it there again. */
  show(isInFront: boolean) {
    this.isInFront = isInFront
    this.tell('appStateDidChange', { app_state: isInFront ? 'active' : 'background' })
  }

  /** An iPhone asks something above the application, which has the answer before it is active again. */
  interrupt() {
    this.tell('appStateDidChange', { app_state: 'inactive' })
    setTimeout(() => this.tell('appStateDidChange', { app_state: 'active' }))
  }

  /** The application says that something is wrong. Its user may not notice. */
  report(error: string) {
    if (!HARMLESS.test(error)) this.errors.add(error)
    const missing = MISSING_MODULE.exec(error)?.[1]
    if (missing) this.unanswered.add(missing)
  }

  /** All that was reported since the last time, or nothing. */
  takeErrors(): string {
    if (this.errors.size === 0) return ''
    const errors = [...this.errors, this.tellNative()].join('\n')
    this.errors.clear()
    return errors
  }

  /** Where to look first: a library that was updated may call native code in another way than its stand-in expects. */
  tellNative() {
    const isNeeded = (call: string) => !NEEDLESS.test(call)
    const unanswered = [...this.unanswered].filter(isNeeded)
    if (unanswered.length > 0)
      return `phones/expoModules.ts or phones/reactNativeModules.ts should answer for ${unanswered.join(', ')}`
    const last = this.calls.filter(isNeeded).slice(-5)
    const lines = last.map((call) => `\n    ${call.replace(/\s+/g, ' ').slice(0, 100)}`)
    return `Native code was last asked for:${lines.join('')}`
  }

  async request(url: string, options?: RequestInit): Promise<Response> {
    this.openRequests++
    try {
      return await fetch(this.isOffline ? NOWHERE : url, options)
    } finally {
      this.openRequests--
    }
  }
}
