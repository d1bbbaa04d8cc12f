import { randomUUID } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import vm from 'node:vm'

import { createRenderer } from './createRenderer'
import { Emitter } from './createStandIns'
import type { Device } from './Device'
import { expoModules } from './expoModules'
import { reactNativeModules } from './reactNativeModules'

/** What React Native offers to native code. */
interface Callable {
  RCTDeviceEventEmitter?: () => { emit: (event: string, payload?: object) => void }
}

/** Milliseconds that a closing sheet or dialog takes at most. */
const LONGEST_FADE = 500

const scripts = new Map<string, vm.Script>()

/** The code of the release, as `npm test -- phones` has made it. */
function release(platform: string): vm.Script {
  const filename = `dist/phones/${platform}.js`
  if (!existsSync(filename)) throw new Error("There is no release yet. 'npm test -- phones' makes it.")
  const script = scripts.get(platform) ?? new vm.Script(readFileSync(filename, 'utf8'), { filename })
  scripts.set(platform, script)
  return script
}

/** The timers of an application, which end with it. On Android they stand still while it isn't in front. */
function createTimers(device: Device) {
  /** Those that have yet to run, with the milliseconds after which they do. */
  const pending = new Map<NodeJS.Timeout, number>()
  let isOver = false

  const later = (run: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) => {
    const ring = () => {
      // An answer may still have come to an application that has ended.
      if (isOver || !pending.has(timer)) return
      if (device.platform === 'android' && !device.isInFront) return void setTimeout(ring, 10)
      pending.delete(timer)
      run(...args)
    }
    const timer = setTimeout(ring, delay)
    pending.set(timer, delay)
    return timer
  }
  const repeat = (run: () => void, delay: number) => {
    const timer = setInterval(run, delay)
    pending.set(timer, Infinity)
    return timer
  }
  const cancel = (timer: NodeJS.Timeout) => {
    pending.delete(timer)
    clearTimeout(timer)
  }

  return {
    timers: {
      setTimeout: later,
      clearTimeout: cancel,
      setInterval: repeat,
      clearInterval: cancel,
      requestAnimationFrame: (draw: (time: number) => void) => later(() => draw(performance.now()), 16),
      cancelAnimationFrame: cancel,
    },
    isFading: () => device.isInFront && [...pending.values()].some((delay) => delay <= LONGEST_FADE),
    end() {
      isOver = true
      pending.forEach((_, timer) => clearTimeout(timer))
    },
  }
}

/**
 * Starts the release for Android or iOS in a global scope of its own. React Native draws it as anywhere; only native code
 * has stand-ins. They lay out, move and paint nothing.
 */
export async function runRelease(device: Device, address: string) {
  const renderer = createRenderer()
  const modules = await expoModules(device)
  const callable: Callable = {}
  const { timers, isFading, end } = createTimers(device)

  const scope = vm.createContext({
    ...timers,
    nativePerformanceNow: () => performance.now(),
    nativeFabricUIManager: renderer.manager,
    nativeModuleProxy: reactNativeModules(device, address),
    expo: {
      modules,
      EventEmitter: Emitter,
      NativeModule: Emitter,
      SharedObject: Emitter,
      SharedRef: Emitter,
      uuidv4: randomUUID,
    },
    // Errors come another way, too, and with their place.
    nativeLoggingHook: (message: string, level: number) => void (level === 2 && device.report(message)),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: keyof Callable, module: Callable[typeof name]) => void (callable[name] = module),
    __nativeComponentRegistry__hasComponent: () => true,
    // Native code gives bytes of these types.
    ArrayBuffer,
    Uint8Array,
    TextEncoder,
    atob,
    btoa,
  })
  Object.assign(scope, { window: scope, global: scope, self: scope })
  vm.runInContext('Date', scope).now = () => Date.now() + device.ahead

  device.tell = (event, payload) => callable.RCTDeviceEventEmitter?.().emit(event, payload)
  release(device.platform).runInContext(scope)
  // React Native would only say that there is no application.
  const errors = device.takeErrors()
  if (errors) throw new Error(errors)
  scope.RN$AppRegistry.runApplication('velmora', { rootTag: 1, initialProps: {}, fabric: true }, 0)

  return {
    views: renderer.views,
    /** Tells the application what has happened to a view. */
    send: renderer.send,
    openMessage: (message: object) =>
      modules.ExpoNotificationsEmitter?.emit('onDidReceiveNotificationResponse', message),
    /** Opens a scene above the main one. It takes only objects of its own scope for plain ones. */
    openScene: (scene: string, props: object) =>
      scope.navigation.open(scene, vm.runInContext(`(${JSON.stringify(props)})`, scope)),
    openMainScene: () => scope.navigation.reset('navigationBar'),
    /** Whether an answer is on its way, or something fades. */
    isBusy: () => device.openRequests > 0 || isFading(),
    end,
  }
}
