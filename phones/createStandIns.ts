import { inspect } from 'node:util'

import type { Device } from './Device'

type Listener = (...args: unknown[]) => void

/** Expo's native code gives this class to JavaScript; its modules and objects are made of it. */
export class Emitter {
  private listeners: { event: string; listener: Listener }[] = []

  addListener(event: string, listener: Listener) {
    this.listeners.push({ event, listener })
    return { remove: () => this.removeListener(event, listener) }
  }
  removeListener(event: string, listener: Listener) {
    this.listeners = this.listeners.filter((other) => other.event !== event || other.listener !== listener)
  }
  removeListeners() {}
  emit(event: string, ...args: unknown[]) {
    for (const other of this.listeners) if (other.event === event) other.listener(...args)
  }
}

/**
 * Makes native modules of what each answers. The device notes every call, and a function that isn't written out does
 * nothing. A module that isn't named is missing, as on a phone that was built without it: libraries then say which.
 */
export function createStandIns(device: Device, modules: Record<string, object>, unwritten: (key: string) => unknown) {
  const standIn = (name: string, answers: object) =>
    new Proxy(Object.assign(new Emitter(), { __expo_module_name__: name }, answers), {
      get(module, key) {
        const answer: unknown = Reflect.get(module, key) ?? unwritten(String(key))
        // Constants and classes are given as they are.
        if (typeof answer !== 'function' || answer.prototype) return answer
        return (...args: unknown[]) => {
          const call = `${name}.${String(key)}`
          if (!(key in module)) device.unanswered.add(call)
          device.calls.push(`${call} ${inspect(args)}`)
          return Reflect.apply(answer, module, args)
        }
      },
    })
  return Object.fromEntries(Object.entries(modules).map(([name, answers]) => [name, standIn(name, answers)]))
}
