/*
 * Whoever uses the keyboard or a screen reader keeps their place. When what has the focus vanishes or can't be used,
 * browsers forget where the user was. It then goes to who had it last in the scene or dialog that shows now, or to who
 * stands nearest to where that was.
 */

/** A scene takes the focus itself once it has a name, so that a screen reader says where the user is now. */
const LAYER = '[role=main][aria-label], [aria-modal]'

/** What the Tab key reaches, but for fields: they would open the keyboard of a phone's browser. */
const STOP = '[tabindex="0"]'

/** What surrounds an element, from the inside out, and its position in each. */
type Place = { around: Element; position: number }[]

interface Holder {
  element: HTMLElement
  place: Place
  /** The button that has opened a search and made way for it. */
  opener?: HTMLElement
  /** When it went, and all that was near it. */
  lostAt?: number
}

/** Who has the focus in each layer, or had it last. */
const holders = new WeakMap<Element, Holder>()

/** Where the user has left a field for nothing else. */
let restingIn: Element | null = null

/** Whether the user has scrolled away from what has the focus. A long list then drops it, and must not jump back. */
let isOutOfSight = false

const isReachable = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.matches(':disabled, [inert], [inert] *')

const isInert = (element: Element) => element.isConnected && element.closest('[inert]') !== null

const isBefore = (one: Element, other: Element) =>
  Boolean(one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING)

const nameOf = (element: Element) => element.ariaLabel ?? element.textContent

const positionIn = (around: Element, element: Element) =>
  [...around.children].findIndex((child) => child.contains(element))

function placeOf(element: Element, layer: Element): Place {
  const around = element === layer ? null : element.parentElement
  return around ? [{ around, position: positionIn(around, element) }, ...placeOf(around, layer)] : []
}

/** What stands there now: the same button of the next row, where a row has gone or the list has loaded anew. */
function findAt(place: Place): Element | undefined {
  const end = place.findIndex(({ around }) => around.isConnected)
  const start: Element | undefined = place[end]?.around
  return place.slice(0, end + 1).reduceRight((around, { position }) => around?.children[position], start)
}

/** What follows in the same row, or else stands before it there; then in the same list, and so on, but not in all. */
function findNear(place: Place, stops: HTMLElement[]): HTMLElement | undefined {
  for (const { around, position } of place) {
    const near = stops.filter((stop) => around.contains(stop))
    if (near.length === stops.length) return
    const next = near.find((stop) => positionIn(around, stop) >= position) ?? near.at(-1)
    if (next) return next
  }
  return
}

/** Nobody, where all of the scene is new. */
function heirOf({ element, place, opener }: Holder, stops: HTMLElement[]): HTMLElement | undefined {
  if (isReachable(element)) return element
  const reopener = opener && stops.find((stop) => nameOf(stop) === nameOf(opener))
  return reopener ?? stops.find((stop) => stop === findAt(place)) ?? findNear(place, stops)
}

/** Milliseconds in which a list that loads anew may bring back what stood there. Until then its scene has the focus. */
const LOADING = 5000

function keepFocus() {
  const layer = [...document.querySelectorAll<HTMLElement>(LAYER)].findLast(isReachable)
  const focused = document.activeElement
  if (!layer || !focused) return
  const holder = holders.get(layer)
  const isAwaited = focused === layer && Date.now() - (holder?.lostAt ?? 0) < LOADING
  const isKept = focused === document.body ? restingIn === layer : isReachable(focused)
  if (isKept && !isAwaited) {
    if (holder?.element === focused) holder.place = placeOf(focused, layer)
    return
  }

  const stops = [...layer.querySelectorAll<HTMLElement>(STOP)].filter(isReachable)
  if (holder && isInert(holder.element)) {
    // It will have the focus back. A menu, which stands before what it covers, has it until then.
    return stops.find((stop) => isBefore(stop, holder.element))?.focus()
  }
  const heir = holder ? heirOf(holder, stops) : layer
  const next = heir ?? layer
  next.focus({ preventScroll: true })
  // Who uses keys sees where they are.
  if (!isOutOfSight && next.matches(':focus-visible')) next.scrollIntoView({ block: 'nearest' })
  // The search has gone, too.
  delete holders.get(layer)?.opener
  if (holder && !heir) holders.set(layer, { ...holder, lostAt: holder.lostAt ?? Date.now() })
}

addEventListener('focusin', ({ target }) => {
  restingIn = null
  const layer = target instanceof HTMLElement && target.closest(LAYER)
  if (!layer) return
  const before = holders.get(layer)
  // It will have it back.
  if (before && isInert(before.element)) return
  const isOpened = before && !before.element.isConnected && target.matches('input')
  holders.set(layer, {
    element: target,
    place: placeOf(target, layer),
    opener: isOpened ? before.element : before?.opener,
  })
})

addEventListener('focusout', ({ target, relatedTarget }) => {
  if (relatedTarget || !(target instanceof Element) || !isReachable(target)) return
  // Some browsers tell it also of what is just being removed.
  queueMicrotask(() => {
    const layer = target.closest(LAYER)
    const isLeft = target.isConnected && document.activeElement === document.body
    if (!layer || !isLeft || holders.get(layer)?.element !== target) return
    restingIn = layer
    holders.delete(layer)
  })
})

function noteSight() {
  const focused = document.activeElement
  // Nothing has it until the list has drawn its rows.
  if (!focused || focused.matches(`body, ${LAYER}`)) return
  const { top, bottom } = focused.getBoundingClientRect()
  isOutOfSight = bottom < 0 || top > innerHeight
}
addEventListener('scroll', noteSight, { capture: true, passive: true })

/** Milliseconds in which a change of scene or a closing dialog settles: a screen reader would say each step. */
const SETTLING = 50
let timer: ReturnType<typeof setTimeout> | undefined

new MutationObserver(() => {
  timer ??= setTimeout(() => {
    timer = undefined
    keepFocus()
  }, SETTLING)
}).observe(document.body, {
  childList: true,
  subtree: true,
  attributeFilter: ['class', 'disabled', 'inert', 'aria-label'],
})
