import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'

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

/**
 * One stack of scenes. Every entry is the same route of the navigation library; the scene and its properties are the
 * route's parameters, so a scene costs nothing until it is opened.
 */
export interface Entry<Key extends SceneKey = SceneKey> {
  scene: Key
  props?: SceneProps[Key]
}

export const ROUTE = 'scene'
export const navigator = createNavigationContainerRef<Record<typeof ROUTE, Entry>>()

/** The properties may be left out where the scene needs none. */
type Props<Key extends SceneKey> = object extends SceneProps[Key] ? [props?: SceneProps[Key]] : [props: SceneProps[Key]]

/** Everything in the stack, the one on top last. An entry stays the same object until it is given other properties. */
export const entries = (): Entry[] =>
  (navigator.isReady() ? navigator.getRootState()?.routes : undefined)?.map((route) => route.params as Entry) ?? []

const dispatch = (action: Parameters<typeof navigator.dispatch>[0]) => {
  if (navigator.isReady()) navigator.dispatch(action)
}

/** The scene on top. */
export const current = (): Entry | undefined => entries().at(-1)

/** Every scene of the stack, the one on top last. */
export const stack = (): SceneKey[] => entries().map((entry) => entry.scene)

/** Resolves as soon as the stack holds the scene. */
export function whenOpen(scene: SceneKey): Promise<void> {
  return new Promise((resolve) => {
    if (stack().includes(scene)) return resolve()
    const stop = navigator.addListener('state', () => {
      if (!stack().includes(scene)) return
      stop()
      resolve()
    })
  })
}

/** Milliseconds in which the second of two quick taps may still reach the screen below. */
const SECOND_TAP = 500
let openedAt = 0

/**
 * What may open while the user has to sign in again. Anything else comes from a screen that was still waiting for
 * something when the re-login screen took its place.
 */
const OPEN_TO_LOCKED: SceneKey[] = ['ResetPassword', 'ChangePasswordContainer']
const isShut = (scene: SceneKey) => stack()[0] === 'ReLoginContainer' && !OPEN_TO_LOCKED.includes(scene)

/** Puts a new entry of the scene on top. */
export function open<Key extends SceneKey>(scene: Key, ...[props]: Props<Key>): void {
  const isSecondTap = current()?.scene === scene && Date.now() - openedAt < SECOND_TAP
  if (isSecondTap || isShut(scene)) return
  openedAt = Date.now()
  dispatch(StackActions.push(ROUTE, { scene, props }))
}

/** Makes the scene the only entry. */
export function reset<Key extends SceneKey>(scene: Key, ...[props]: Props<Key>): void {
  dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROUTE, params: { scene, props } }] }))
}

export function pop(count = 1): void {
  if (navigator.isReady() && navigator.canGoBack()) dispatch(StackActions.pop(count))
}

/** Removes everything above the newest entry of the scene. False when the stack holds none. */
export function popTo(scene: SceneKey): boolean {
  const above = stack().length - 1 - stack().lastIndexOf(scene)
  if (above === stack().length) return false
  if (above > 0) pop(above)
  return true
}

/** The scene takes the place of the one on top. */
export function replace<Key extends SceneKey>(scene: Key, ...[props]: Props<Key>): void {
  if (!isShut(scene)) dispatch(StackActions.replace(ROUTE, { scene, props }))
}

/** Goes back to the scene where the stack holds it, else opens it. */
export function jump<Key extends SceneKey>(scene: Key, ...props: Props<Key>): void {
  if (!popTo(scene)) open(scene, ...props)
}

/** Lays the given properties over those of the scene on top. */
export function refresh(props: object): void {
  const top = current()
  if (top) dispatch(CommonActions.setParams({ props: { ...top.props, ...props } }))
}

/** Goes back to a scene that shows what has just changed, and has it load again. */
export function returnTo(scene: SceneKey): void {
  if (popTo(scene)) refresh({ key: Date.now() })
}
