/** What a view was given. Functions arrive as `true`: React Native keeps them, and calls them when an event comes. */
interface ViewProps {
  accessibilityLabel?: string
  testID?: string
  placeholder?: string
  text?: string
  display?: string
  visible?: boolean
  onClick?: true
  onLayout?: true
  /** A web view's page. */
  newSource?: { uri: string }
}

export interface View {
  tag: number
  /** The native component, such as "RCTText". */
  name: string
  props: ViewProps
  children: View[]
  /** By this React Native knows whom an event is for. */
  handle: unknown
}

type Emit = (handle: unknown, event: string, payload: object) => void

// Nothing is laid out: each view fills the screen.
export const WIDTH = 390
export const HEIGHT = 844

export const measure = (view: View, done: (...place: number[]) => void) => done(0, 0, WIDTH, HEIGHT, 0, 0)

/** Leaves out what has been taken back. */
const merge = (props: ViewProps, changes: object): ViewProps =>
  Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null))

/** Keeps the views that React Native draws, as native code does, and tells it what happens to them. */
export function createRenderer() {
  let emit: Emit
  let views: View[] = []
  /** The tags of the views that have been drawn before. */
  const known = new Set<number>()

  const send = (view: View, event: string, payload: object = {}) =>
    emit(view.handle, event, { target: view.tag, ...payload })

  /** Many components wait until they hear where they are, or that they are open. */
  function welcome(view: View) {
    if (!known.has(view.tag)) {
      known.add(view.tag)
      if (view.props.onLayout) send(view, 'topLayout', { layout: { x: 0, y: 0, width: WIDTH, height: HEIGHT } })
      if (view.name === 'RCTModalHostView') send(view, 'topShow')
      if (view.name === 'RNSScreen') send(view, 'topAppear')
    }
    view.children.forEach(welcome)
  }

  const copy = (view: View, children: View[], changes: object = {}): View => ({
    ...view,
    children,
    props: merge(view.props, changes),
  })

  /** React Native's renderer calls these. It never changes a view that it has drawn, but copies it. */
  const manager = {
    createNode: (tag: number, name: string, root: number, props: object, handle: unknown): View => ({
      tag,
      name,
      props: merge({}, props),
      children: [],
      handle,
    }),
    cloneNode: (view: View) => copy(view, [...view.children]),
    cloneNodeWithNewChildren: (view: View) => copy(view, []),
    cloneNodeWithNewProps: (view: View, changes: object) => copy(view, [...view.children], changes),
    cloneNodeWithNewChildrenAndProps: (view: View, changes: object) => copy(view, [], changes),
    appendChild(parent: View, child: View) {
      parent.children.push(child)
      return parent
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(root: number, drawn: View[]) {
      views = drawn
      setTimeout(() => views.forEach(welcome))
    },
    registerEventHandler: (handler: Emit) => void (emit = handler),
    dispatchCommand() {},
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    setNativeProps() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }
  return { manager, send, views: () => views }
}
