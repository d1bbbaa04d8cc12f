/*
 * Answers the calls of Expo's JavaScript libraries out of one Device: its key chain, databases,
 * files and switches such as `isLocated`. `createStandIns` wraps the answers, so that calls end up
 * in `device.calls`, where `Phone.called` looks for them. What is kept lies in the device and not
 * in the modules, so it outlasts any one set of them. Answers that a user gives outside the
 * application pass through `elsewhere`, which sends an Android application to the background and
 * back.
 */
import initSqlJs, { type Database } from 'sql.js'

import appConfig from '../app.config'
import { createStandIns, Emitter } from './createStandIns'
import type { Device } from './Device'
import { fileSystem } from './fileSystem'

/** What a request has brought. React Native reads it through a class of its own, which extends this one. */
class NativeResponse extends Emitter {
  /**
   * Unset until the request's `start` has its reply. Until then the headers are an empty list, and
   * the other members give undefined.
   */
  reply?: Response
  get _rawHeaders() {
    return [...(this.reply?.headers ?? [])]
  }
  get status() {
    return this.reply?.status
  }
  get url() {
    return this.reply?.url
  }
  /**
   * The body of a reply can be read once, so a caller takes either this or `arrayBuffer`.
   */
  text() {
    return this.reply?.text()
  }
  arrayBuffer() {
    return this.reply?.arrayBuffer()
  }
}

const nothing = () => {}

/** The native modules of Expo's libraries. */
export async function expoModules(device: Device) {
  const { platform, keychain, databases } = device
  const isAndroid = platform === 'android'
  // SQLite runs here as WebAssembly, which has to be loaded before the first database can be made.
  const sql = await initSqlJs()

  class NativeRequest {
    private readonly ending = new AbortController()
    constructor(private readonly response: NativeResponse) {}

    async start(url: string, { method, headers }: RequestInit, body: BodyInit | null) {
      // The reply goes into the response object that the library gave to the constructor. If the
      // request fails, `start` rejects and that object stays without a reply.
      this.response.reply = await device.request(url, { method, headers, body, signal: this.ending.signal })
    }
    cancel() {
      this.ending.abort()
    }
  }

  class NativeDatabase {
    private readonly file: Database
    constructor(path: string) {
      // A path that was opened before gives the same database with its rows; a new path starts
      // with an empty one in memory.
      this.file = databases.get(path) ?? new sql.Database()
      databases.set(path, this.file)
    }

    async initAsync() {}
    async execAsync(source: string) {
      this.file.exec(source)
    }
    /**
     * The library passes in an empty statement object. It gets its methods here, and they share
     * one prepared statement and its place among the rows.
     */
    async prepareAsync(statement: object, source: string) {
      const prepared = this.file.prepare(source)
      // Moves on by one row and reads it; null means that there are no more.
      const next = () => (prepared.step() ? prepared.get() : null)
      Object.assign(statement, {
        async runAsync(database: unknown, values: Record<string, string | number>) {
          // Values are bound by position, in the order of the object's keys. The step that follows
          // in `next()` is what carries out the statement, so a write needs it too.
          prepared.bind(Object.values(values))
          return { lastInsertRowId: 0, changes: 0, firstRowValues: next() ?? [] }
        },
        async getAllAsync() {
          const rows = []
          // Goes on behind the row that `runAsync` has taken. Of three rows, the first comes back
          // as `firstRowValues` and the other two from here.
          for (let row = next(); row; row = next()) rows.push(row)
          return rows
        },
        getColumnNamesAsync: async () => prepared.getColumnNames(),
        resetAsync: async () => prepared.reset(),
        // Gives back the statement's memory in WebAssembly; it can't be used after this.
        finalizeAsync: async () => void prepared.free(),
      })
    }
  }

  /** Has the user answer in front of the application. Android lets that go on only after it has the answer. */
  function elsewhere<Answer>(answer: Answer) {
    if (isAndroid) {
      device.show(false)
      // A timer fires only after the promise callbacks that are already waiting, so the answer
      // gets through while the application is still in the background.
      setTimeout(() => device.show(true))
    }
    return answer
  }

  /** The copy that a picker makes of what the user has chosen. */
  const pick = (name: string, mimeType: string) => async () => {
    const uri = `file:///cache/ImagePicker/${name}`
    // The file holds 5000 bytes whatever `pickedSize` says, so a test can claim 20 MB without
    // storing them. Picking the same name again replaces the file.
    device.files.set(uri, new Uint8Array(5000))
    const asset = {
      uri,
      name,
      mimeType,
      size: device.pickedSize,
      fileSize: device.pickedSize,
      width: 900,
      height: 1200,
    }
    return elsewhere({ canceled: false, assets: [asset] })
  }
  const takePhoto = pick('photo.jpg', 'image/jpeg')

  const granted = async () => ({ granted: true, status: 'granted' })
  // Reads the switch at each call, so a test can grant the permission while the application runs.
  const located = async () => (device.isLocated ? granted() : { granted: false, status: 'denied', canAskAgain: true })
  const position = () => ({ coords: { latitude: 3.1, longitude: 101.64, accuracy: 12 }, timestamp: Date.now() })

  // A function that is missing below still answers if its name ends in "Async": it resolves to
  // undefined, and the call is added to `device.unanswered`. Any other missing member is
  // undefined.
  const modules = createStandIns(
    device,
    {
      ExpoApplication: {
        applicationId: isAndroid ? appConfig.android?.package : appConfig.ios?.bundleIdentifier,
        nativeApplicationVersion: appConfig.version,
      },
      ExpoBadgeModule: {},
      ExpoClipboard: {},
      ExpoCrypto: {},
      ExpoCryptoAES: { EncryptionKey: Emitter, SealedData: Emitter },
      ExpoDevice: { modelName: 'phone' },
      ExpoDocumentPicker: { getDocumentAsync: pick('receipt.pdf', 'application/pdf') },
      ExpoFetchModule: {
        NativeRequest,
        NativeResponse,
        unstable_createBlobData: async (bytes: Uint8Array) => Buffer.from(bytes).toString('base64'),
      },
      ExpoLinking: {},
      ExpoLocalization: { getLocales: () => [{ languageTag: 'en-MY', languageCode: 'en', regionCode: 'MY' }] },
      ExpoLocation: {
        getForegroundPermissionsAsync: located,
        // Only a question that is really put to the user leads out of the application; a
        // permission that is already there is answered at once.
        requestForegroundPermissionsAsync: async () => (device.isLocated ? granted() : elsewhere(located())),
        getCurrentPositionAsync: async () => position(),
        async watchPositionImplAsync(watchId: number) {
          // The position comes after the call has returned, and `watchId` tells the library which
          // watcher it is for.
          setTimeout(() => modules.ExpoLocation?.emit('Expo.locationChanged', { watchId, location: position() }))
        },
      },
      ExpoMediaLibraryNext: {
        requestPermissionsAsync: granted,
        Asset: class {
          static async create(uri: string) {
            // Classes pass through `createStandIns` unwrapped, so this call has to note itself.
            device.calls.push(`Asset.create ${uri}`)
          }
        },
        Album: Emitter,
        Query: Emitter,
      },
      ExponentConstants: {
        executionEnvironment: 'bare',
        manifest: isAndroid ? JSON.stringify(appConfig) : appConfig,
      },
      ExponentImagePicker: {
        requestCameraPermissionsAsync: granted,
        launchCameraAsync: takePhoto,
        launchImageLibraryAsync: takePhoto,
      },
      ExpoNotificationChannelManager: {},
      ExpoNotificationPermissionsModule: { getPermissionsAsync: granted },
      ExpoNotificationPresenter: {},
      ExpoNotificationsEmitter: {
        // Stays until it is cleared, so an application that was started by a tap can still ask for
        // it later.
        getLastNotificationResponse: () => device.tapped,
        clearLastNotificationResponse: () => void (device.tapped = null),
      },
      ExpoNotificationsHandlerModule: {},
      ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' },
      ExpoSecureStore: {
        getValueWithKeyAsync: async (name: string) => keychain.get(name) ?? null,
        // The library gives the value first and the name second, the other way round than a Map
        // takes them.
        setValueWithKeyAsync: async (value: string, name: string) => void keychain.set(name, value),
        deleteValueWithKeyAsync: async (name: string) => void keychain.delete(name),
      },
      ExpoSharing: {
        async shareAsync(uri: string) {
          // Sharing a file before it has been written fails here, instead of passing as a mere
          // noted call.
          if (!device.files.has(uri)) throw new Error(`There is no file ${uri} to share`)
          elsewhere(uri)
        },
      },
      ExpoSplashScreen: { hide: nothing },
      ExpoSQLite: { NativeDatabase, NativeStatement: class {}, defaultDatabaseDirectory: '/databases' },
      ExpoUpdates: {
        isEnabled: device.update !== undefined,
        initialContext: {},
        // Read at each call, whereas `isEnabled` above is fixed when the modules are made:
        // `device.update` must be set before that.
        checkForUpdateAsync: async () => device.update,
        fetchUpdateAsync: async () => ({ isNew: true }),
        reload: nothing,
      },
      ExpoWebBrowser: {},
      FileSystem: fileSystem(device),
    },
    (key) => (key.endsWith('Async') ? async () => {} : undefined),
  )
  return modules
}
