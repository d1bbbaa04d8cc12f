/*
 * Whoever uses the keyboard or a screen reader keeps their place. Browsers forget it when what has the focus vanishes. It
 * then goes to what stands in that place now: the next row of a list, or the button that a search had taken the place of.
 */

/** A scene or dialog. One that opens takes the focus itself, so that a screen reader says its name. */
const LAYER = '[role=main][aria-label], [aria-modal]'

/** Not fields, which would open the keyboard of a phone's browser, nor what clears or closes a search and goes with it. */
const BUTTON = ':is([tabindex="0"], [role=tab], [role=radio]):not(:has([role=searchbox]) > *)'

const SPINNER = '[role=progressbar]:not([aria-valuenow])'

interface FocusPlace {
  /** What has the focus, or had it last. */
  element: HTMLElement
  /** The last button that had it: its position among the buttons in each element around it, from the inside out. */
  positions: Map<Element, number>
  /** The way to that button from the layer: which child to take in each element. */
  path: number[]
}

const NOWHERE = { positions: new Map<Element, number>(), path: [] }

/** Where the user is in each layer. */
const places = new WeakMap<Element, FocusPlace>()

const isReachable = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.matches(':disabled, [inert], [inert] *')

const findAll = (selector: string, around: Element) =>
  [...around.querySelectorAll<HTMLElement>(selector)].filter(isReachable)

/** By the side menu, or while something runs. It will have the focus back. */
const isCovered = (element: Element) => element.isConnected && element.closest('[inert]') !== null

function locate(button: HTMLElement, layer: Element) {
  const buttons = findAll(BUTTON, layer)
  const positions = new Map<Element, number>()
  const path: number[] = []
  for (let inner: Element = button; inner !== layer && inner.parentElement; inner = inner.parentElement) {
    const around = inner.parentElement
    path.unshift([...around.children].indexOf(inner))
    if (around !== layer) positions.set(around, buttons.filter((one) => around.contains(one)).indexOf(button))
  }
  return { positions, path }
}

/** The button that stands there now in a scene that was drawn anew. */
function follow(path: number[], layer: HTMLElement): HTMLElement | undefined {
  const end = path.reduce<Element | undefined>((around, index) => around?.children[index], layer)
  return end instanceof HTMLElement && end.matches(BUTTON) && isReachable(end) ? end : undefined
}

addEventListener('focusin', ({ target }) => {
  const layer = target instanceof HTMLElement && target.closest(LAYER)
  if (!layer) return
  const before = places.get(layer)
  if (before && isCovered(before.element)) return
  const { positions, path } = target.matches(BUTTON) ? locate(target, layer) : (before ?? NOWHERE)
  places.set(layer, { element: target, positions, path })
})

/** Who leaves a field for nothing else has put away the keyboard of their phone, and doesn't want it back. */
addEventListener('focusout', ({ target, relatedTarget }) => {
  const layer = target instanceof Element && target.closest<HTMLElement>(LAYER)
  // A tap gives the focus to a button and presses it at once, and the button may then be gone.
  if (!layer || relatedTarget) return
  // Only then does the browser know whether a frame has it next.
  setTimeout(() => {
    if (document.activeElement === document.body && isReachable(target)) layer.focus()
  })
})

function goBackTo(place: FocusPlace, layer: HTMLElement) {
  if (isReachable(place.element)) return place.element.focus({ preventScroll: true })
  // What loads may bring it back.
  if (findAll(SPINNER, layer).length > 0) return
  if (isCovered(place.element)) return findAll(BUTTON, layer)[0]?.focus()

  for (const [around, position] of place.positions) {
    const buttons = findAll(BUTTON, around)
    // A long list drops what the user has scrolled away from, and must not jump back.
    if (buttons.length > 0) return (buttons[position] ?? buttons.at(-1))?.focus({ preventScroll: true })
  }

  // The whole scene is a new one.
  const next = follow(place.path, layer) ?? layer
  next.focus({ preventScroll: true })
  // It begins at its top; only who uses keys has to see where they are in it.
  if (next.matches(':focus-visible')) next.scrollIntoView({ block: 'nearest' })
  // The scene has the focus only until the rows are drawn: of a long list they come in several steps.
  if (next === layer) places.set(layer, place)
}

function keepFocus() {
  const layer = findAll(LAYER, document.body).at(-1)
  if (!layer) return
  const place = places.get(layer)
  const focused = document.activeElement ?? document.body
  const isWaiting = focused === layer && place?.element !== layer
  if (focused !== document.body && isReachable(focused) && !isWaiting) return
  if (place) goBackTo(place, layer)
  else layer.focus()
}

/** Milliseconds in which a change of scene or a closing dialog settles: a screen reader would say each step. */
const SETTLING = 50
let timer: ReturnType<typeof setTimeout> | undefined

new MutationObserver(() => {
  clearTimeout(timer)
  timer = setTimeout(keepFocus, SETTLING)
}).observe(document.body, {
  childList: true,
  subtree: true,
  attributeFilter: ['class', 'disabled', 'inert', 'aria-label'],
})
