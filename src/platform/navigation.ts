import {
  CommonActions,
  createNavigationContainerRef,
  NavigationRouteContext,
  StackActions,
} from '@react-navigation/native'
import { useContext, useSyncExternalStore } from 'react'

import { holdsInput } from './heldInput'
import { SECOND_TAP } from './taps'

/* The scenes that there are. */

/** Every scene, and what it is opened with. The tables of scenes, one a feature, add theirs. */
export interface SceneProps {}
export type SceneKey = keyof SceneProps

/** What a table of scenes adds: the properties of each component. */
export type ScenesOf<Table extends Record<string, () => Promise<{ default: unknown }>>> = {
  [Key in keyof Table]: PropsOf<Awaited<ReturnType<Table[Key]>>['default']>
}

type PropsOf<Component> = Component extends (props: infer Props) => unknown
  ? unknown extends Props
    ? object
    : Props
  : never

/* The stack: what is open, the scene that the user sees last. */

/**
 * Every entry is the same route of the navigation library; the scene and its properties are the route's parameters, so a
 * scene costs nothing until it is opened.
 */
export interface Entry<Key extends SceneKey = SceneKey> {
  scene: Key
  props?: SceneProps[Key]
}

export const ROUTE = 'scene'
export const navigator = createNavigationContainerRef<Record<typeof ROUTE, Entry>>()

const routes = () => (navigator.isReady() ? navigator.getRootState()?.routes : undefined) ?? []

/** Everything that is open. The same scene may be so twice: the `key` of an entry tells the two apart. */
export const entries = (): (Entry & { key: string })[] =>
  routes().map(({ key, params }) => ({ ...(params as Entry), key }))

/** The entry on top. */
export const current = () => entries().at(-1)

/** The scenes of all entries. */
export const stack = (): SceneKey[] => entries().map((entry) => entry.scene)

/** The main screen lies below all others for as long as somebody is signed in. */
export const isSignedIn = (): boolean => stack().includes('navigationBar')

/** Tells whether the same scene has been on top all along: another object, once it is covered, left or starts anew. */
export const topOfStack = (): object | undefined => routes().at(-1)?.params

/** Runs whenever the stack has changed. */
export const onStackChange = (listener: () => void): (() => void) => navigator.addListener('state', listener)

/**
 * The properties that say what the scene shows: not the key that had it start anew, nor whether a link has opened it.
 * Links give numbers as text, lists as they are.
 */
const textOf = (props: object = {}) =>
  JSON.stringify({ ...props, key: undefined, isDeepLink: undefined }, (_, value) =>
    typeof value === 'number' ? String(value) : value,
  )

/** Whether an entry shows just this. A list may have told the scene more than a link does. */
const shows = (entry: Entry | undefined, scene: SceneKey, props?: object): boolean =>
  entry?.scene === scene && textOf(entry.props) === textOf({ ...entry.props, ...props })

/** Whether the user is looking at just this. */
export const isCurrent = (scene: SceneKey, props?: object): boolean => shows(current(), scene, props)

/** The newest entry that shows just this, on top or below others. */
export const findEntry = (scene: SceneKey, props?: object) => entries().findLast((entry) => shows(entry, scene, props))

/* What changes the stack, from anywhere. */

const dispatch = (action: Parameters<typeof navigator.dispatch>[0]) => {
  if (navigator.isReady()) navigator.dispatch(action)
}

/** The properties may be left out where the scene needs none. */
type GivenProps<Key extends SceneKey> = object extends SceneProps[Key]
  ? [props?: SceneProps[Key]]
  : [props: SceneProps[Key]]

/**
 * What may open while the user has to sign in again. Anything else comes from a screen that was still waiting for
 * something when the re-login screen took its place.
 */
const OPEN_TO_LOCKED: SceneKey[] = ['ResetPassword', 'ChangePasswordContainer']
const isShut = (scene: SceneKey) => stack()[0] === 'ReLoginContainer' && !OPEN_TO_LOCKED.includes(scene)

let openedAt = 0

/** Puts a new entry of the scene on top; one for two quick taps, also where both have waited for an answer. */
export function open<Key extends SceneKey>(scene: Key, ...[props]: GivenProps<Key>): void {
  const isSecondTap = Date.now() - openedAt < SECOND_TAP && isCurrent(scene, props)
  if (isSecondTap || isShut(scene)) return
  openedAt = Date.now()
  dispatch(StackActions.push(ROUTE, { scene, props }))
}

/** The entries that the lock has closed. */
const lockedAway = new Set<string>()

/** Makes the scene the only entry. */
export function reset<Key extends SceneKey>(scene: Key, ...[props]: GivenProps<Key>): void {
  if (scene === 'ReLoginContainer') for (const { key } of entries()) lockedAway.add(key)
  dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROUTE, params: { scene, props } }] }))
}

/** Closes the scene on top, as the phone's back button does. A screen closes itself with `useScene`. */
export function pop(): void {
  if (navigator.isReady() && navigator.canGoBack()) dispatch(StackActions.pop())
}

/** Closes every entry of some scenes, wherever it lies. The others stay as they are. */
export function closeScenes(isMeant: (scene: SceneKey) => boolean): void {
  const state = navigator.isReady() ? navigator.getRootState() : undefined
  if (!state) return
  const kept = state.routes.filter(({ params }) => !isMeant((params as Entry).scene))
  if (kept.length > 0) dispatch(CommonActions.reset({ ...state, routes: kept, index: kept.length - 1 }))
}

/** Lays the given properties over those of an entry. */
export function refresh(props: object, entry = current()): void {
  if (entry) dispatch({ ...CommonActions.setParams({ props: { ...entry.props, ...props } }), source: entry.key })
}

/** The same, and the scene forgets what it shows and loads again: to React, another `key` is another component. */
export const startAnew = (props: object = {}, entry = current()): void => refresh({ ...props, key: Date.now() }, entry)

/* What a screen asks of its own entry, and does with it. */

/**
 * A screen's own place in the stack. While the screen waits for an answer, a message may open another scene above it, and
 * the user may go back: what the screen closes then is itself, or nothing.
 */
export function useScene() {
  const key = useContext(NavigationRouteContext)?.key
  const place = () => routes().findIndex((route) => route.key === key)

  /** Has the stack do something at this place, whatever lies above. */
  function dispatchHere(action: { type: string; payload?: object }) {
    if (place() >= 0) dispatch({ ...action, source: key, target: navigator.getRootState()?.key })
  }

  /**
   * Closes the scene and those below it, down to the newest entry of the given one. That is what comes back; or before it,
   * a half-filled form that a message had covered.
   */
  function closeTo(scene: SceneKey) {
    const below = entries().slice(0, Math.max(place(), 0))
    // The screens right below that hold input led to this one, and close with it.
    const earlier = below.slice(0, below.findLastIndex(({ key }) => !holdsInput(key)) + 1)
    const index = earlier.findLastIndex((entry) => entry.scene === scene || holdsInput(entry.key))
    if (index >= 0) dispatchHere(StackActions.pop(place() - index))
    return earlier[index]
  }

  return {
    key,
    /** False once the user has gone elsewhere. */
    isOnTop: () => routes().at(-1)?.key === key,
    /** False once it has been closed. */
    isOpen: () => place() >= 0,
    /** True once the user has closed it. The lock closes it, too, but what they wanted there stays wanted. */
    hasLeft: () => key !== undefined && place() < 0 && !lockedAway.has(key),
    close: () => dispatchHere(StackActions.pop()),
    /** Closes the scene, and has the one right below load again. The main screen doesn't: it would forget its tab. */
    closeAndRenew() {
      const below = entries()[place() - 1]
      dispatchHere(StackActions.pop())
      if (below && below.scene !== 'navigationBar') startAnew({}, below)
    },
    closeTo,
    /** Closes down to a scene that shows what has just changed, and has it load again. */
    returnTo(scene: SceneKey) {
      const below = closeTo(scene)
      // What was entered on a form that stands in the way has to stay.
      if (below?.scene === scene) startAnew({}, below)
      return below
    },
    /** Another scene takes the place of this one. */
    replace<Key extends SceneKey>(scene: Key, ...[props]: GivenProps<Key>): void {
      if (!isShut(scene)) dispatchHere(StackActions.replace(ROUTE, { scene, props }))
    },
  }
}

export type OwnScene = ReturnType<typeof useScene>

/** For what is drawn otherwise while another scene covers its own; `isOnTop` above answers a single time. */
export function useIsOnTop(): boolean {
  const key = useContext(NavigationRouteContext)?.key
  return useSyncExternalStore(onStackChange, () => !key || routes().at(-1)?.key === key)
}
