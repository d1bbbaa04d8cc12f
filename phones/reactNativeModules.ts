/*
 * Builds the table of native modules that runRelease gives to the application as
 * nativeModuleProxy. The modules keep nothing themselves: dialogs, stored values, keys and
 * reported errors all go to the device, where whoever plays the user finds them. A dialog becomes
 * a text with functions under the labels of its buttons, and calling one sends the answer back to
 * the application. Where Android and iOS differ within a module, the platform of the device
 * decides.
 */
import { generateKeyPairSync, sign } from 'node:crypto'

import { HEIGHT, measure, WIDTH } from './createRenderer'
import { createStandIns } from './createStandIns'
import type { Device } from './Device'

/**
 * The order of the three buttons counts: showAlert turns their places into the numbers that React
 * Native knows them by.
 */
interface AndroidAlert {
  title: string
  message: string
  buttonPositive?: string
  buttonNegative?: string
  buttonNeutral?: string
}

/**
 * For example, buttons of [{ a: 'Cancel' }, { b: 'OK' }] show two texts, and pressing OK answers
 * with 'b'.
 */
interface IosAlert {
  title: string
  message: string
  /** Each has one text under a key of its own. */
  buttons: Record<string, string>[]
}

interface ReportedError {
  message: string
  stack: { file: string; lineNumber: number; methodName: string }[]
}

/** Android stores more bytes than these in a row, but never reads them again. */
const LARGEST_ROW = 2_000_000

/**
 * React Native reads the fixed values of a module through getConstants. Each call yields the same
 * object.
 */
const constants = (values: object) => ({ getConstants: () => values })

/** Nobody notices what they do. */
const silent = constants({})

/** The native modules of React Native itself, and of libraries that are made like it. */
export function reactNativeModules(device: Device, address: string) {
  // The storage and the keys belong to the device, so what one start of the application writes is
  // there for the next start on the same device.
  const { platform, storage, biometricKeys } = device
  const isAndroid = platform === 'android'
  // With a scale of 1, the physical pixels that Android reports equal the units of the layout, so
  // both platforms get the same numbers.
  const size = { width: WIDTH, height: HEIGHT, scale: 1, fontScale: 1 }

  /** A dialog for a date or a time, in which the user takes what it proposes. */
  const dateDialog = {
    // The promise stays open until OK is pressed, and the time is taken at that moment, not when
    // the dialog opens.
    open: () =>
      new Promise((resolve) => {
        const choose = () => resolve({ action: 'dateSetAction', timestamp: Date.now(), utcOffset: 480 })
        device.alerts.push({ text: 'Choose', buttons: { OK: choose } })
      }),
  }

  /** Every animation is over at once, unless it repeats for ever. */
  const animations = {
    startAnimatingNode(
      id: number,
      node: number,
      { iterations, toValue }: { iterations?: number; toValue?: number },
      done: (end: object) => void,
    ) {
      // The timer lets the caller finish before it hears of the end. An animation with -1
      // iterations repeats for ever, so its end is never reported.
      if (iterations !== -1) setTimeout(() => done({ finished: true, value: toValue }))
    },
  }

  // Authentication and signing both ask here. On iOS the question interrupts the application
  // before the answer is known; the answer then follows what the device is set to at that moment.
  function recognised() {
    if (!isAndroid) device.interrupt()
    return device.isRecognised ? { success: true } : { success: false, errorCode: 'USER_CANCELED' }
  }

  const modules = {
    AccessibilityInfo: silent,
    AccessibilityManager: silent,
    ActionSheetManager: {
      showShareActionSheetWithOptions: (options: object, fail: unknown, done: (isShared: boolean) => void) =>
        done(true),
    },
    AlertManager: {
      alertWithArgs({ title, message, buttons }: IosAlert, press: (key: string) => void) {
        // Flattens the buttons into pairs of key and text, then turns them round: the user finds a
        // button by its text, the application expects its key. Of two buttons with the same text
        // only the later one can be pressed.
        const texts = buttons.flatMap((button) => Object.entries(button))
        device.alerts.push({
          text: `${title} ${message}`,
          buttons: Object.fromEntries(texts.map(([key, text]) => [text, () => press(key)])),
        })
      },
    },
    AppState: constants({ initialAppState: 'active' }),
    BlobModule: silent,
    DeviceEventManager: silent,
    DeviceInfo: constants({
      Dimensions: isAndroid
        ? { windowPhysicalPixels: size, screenPhysicalPixels: size }
        : { window: size, screen: size },
    }),
    DialogManagerAndroid: {
      ...constants({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      /** Forgets an alert of an application that isn't in front. Any other takes the place of those that stood already. */
      showAlert(alert: AndroidAlert, fail: unknown, answer: (action: string, button?: number) => void) {
        // Taken at the call, not in the timer: two alerts shown in the same turn both see only
        // what stood before them, so the second doesn't remove the first.
        const earlier = device.alerts.filter(({ dismiss }) => dismiss)
        setTimeout(() => {
          if (!device.isInFront) return
          // The old alerts leave the list before their applications' callbacks hear of it, so a
          // callback that looks at the list no longer finds them.
          device.alerts = device.alerts.filter((other) => !earlier.includes(other))
          earlier.forEach(({ dismiss }) => dismiss?.())
          // The index gives the number of the button: 0 becomes -1, 1 becomes -2 and 2 becomes -3,
          // as in the constants above. Another order here would answer for the wrong button.
          const buttons = [alert.buttonPositive, alert.buttonNegative, alert.buttonNeutral]
          device.alerts.push({
            text: `${alert.title} ${alert.message}`,
            buttons: Object.fromEntries(
              buttons.map((text, index) => [text, () => answer('buttonClicked', -1 - index)]),
            ),
            dismiss: () => answer('dismissed'),
          })
        })
      },
    },
    ExceptionsManager: {
      reportException({ message, stack }: ReportedError) {
        // Five places at most follow the first line of the message, so an error with a long stack
        // takes six lines.
        const places = stack.slice(0, 5).map((place) => `    ${place.methodName} (${place.file}:${place.lineNumber})`)
        device.report([message.split('\n')[0], ...places].join('\n'))
      },
    },
    /** The identifier of a blob is its content. */
    FileReaderModule: {
      // An empty type gets the general one too, which ?? would not do.
      readAsDataURL: async ({ blobId, type }: { blobId: string; type?: string }) =>
        `data:${type || 'application/octet-stream'};base64,${blobId}`,
    },
    I18nManager: silent,
    ImageLoader: silent,
    IntentAndroid: { getInitialURL: async () => null, openURL: async () => true },
    KeyboardObserver: silent,
    LinkingManager: silent,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeDOMCxx: { measure, measureInWindow: measure },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeReactNativeFeatureFlagsCxx: silent,
    Networking: { clearCookies: (done: (isCleared: boolean) => void) => done(true) },
    PlatformConstants: constants({ osVersion: '18.1', interfaceIdiom: 'phone', Version: 35, reactNativeVersion: {} }),
    // A development build finds its server where its code came from.
    SourceCode: constants({ scriptURL: `${address}/index.bundle` }),
    StatusBarManager: silent,

    ReactNativeBiometrics: {
      isSensorAvailable: async () => ({ available: true, biometricStrength: 'strong' }),
      authenticateWithOptions: async () => recognised(),
      async createKeys(name: string) {
        const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 })
        // The private key stays on the device, and a key that already has this name is replaced.
        // Only the public half goes to the application.
        biometricKeys.set(name, privateKey)
        // An iPhone yields the bare numbers of the key.
        const bytes = publicKey.export({ type: isAndroid ? 'spki' : 'pkcs1', format: 'der' })
        return { publicKey: bytes.toString('base64') }
      },
      // Deleting a key that doesn't exist answers with success: false.
      deleteKeys: async (name: string) => ({ success: biometricKeys.delete(name) }),
      getKeyAttributes: async (name: string) => ({ exists: biometricKeys.has(name) }),
      async verifyKeySignature(name: string, text: string) {
        const key = biometricKeys.get(name)
        // A missing key is reported before the user is asked, so on iOS nothing interrupts the
        // application then.
        if (!key) return { success: false, errorCode: 'KEY_NOT_FOUND' }
        const answer = recognised()
        if (!answer.success) return answer
        // An RSA signature with SHA-256 over the UTF-8 bytes of the text, which the public key
        // from createKeys verifies.
        return { success: true, signature: sign('sha256', Buffer.from(text), key).toString('base64') }
      },
    },
    ReactNativeBlobUtil: silent,
    RNCAsyncStorage: {
      multiGet(names: string[], done: (error: object | null, pairs?: unknown[]) => void) {
        // A name without a value yields null, while an empty text that was stored stays an empty
        // text.
        const pairs = names.map((name) => [name, storage.get(name) ?? null])
        // Each value is measured alone and in bytes, not characters: 700,000 euro signs take
        // 2,100,000 bytes and are too many. One such value fails the whole request, also for the
        // other names.
        const isReadable = !isAndroid || pairs.every(([, value]) => Buffer.byteLength(value ?? '') < LARGEST_ROW)
        if (isReadable) done(null, pairs)
        else done({ message: 'Row too big to fit into CursorWindow' })
      },
      multiSet(pairs: [string, string][], done: () => void) {
        // Nothing is measured on writing, so a value that is too large shows only when Android
        // reads it. Of two pairs with one name the later stays.
        for (const [name, value] of pairs) storage.set(name, value)
        done()
      },
      multiRemove(names: string[], done: () => void) {
        for (const name of names) storage.delete(name)
        done()
      },
      getAllKeys: (done: (error: null, names: string[]) => void) => done(null, [...storage.keys()]),
    },
    RNCDatePicker: dateDialog,
    RNCMaterialDatePicker: silent,
    RNCMaterialTimePicker: silent,
    RNCNetInfo: {
      // Asked anew at each call, so a test can take the device offline while the application runs.
      getCurrentState: async () => ({ type: 'wifi', isConnected: !device.isOffline, details: {} }),
    },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        insets: { top: 47, left: 0, right: 0, bottom: 34 },
        frame: { x: 0, y: 0, width: WIDTH, height: HEIGHT },
      },
    }),
    RNCTimePicker: silent,
    RNCWebViewModule: silent,
    RNGoogleSignin: silent,
    RNSModule: silent,
  }
  return createStandIns(device, modules, () => () => {})
}
