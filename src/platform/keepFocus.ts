/*
 * Whoever uses the keyboard or a screen reader keeps their place: what had the focus has it again after a dialog, another
 * scene or an overlay. Where it is gone, the group that it was in has the focus, such as the files of a form, or else the
 * scene, and never what stands there now: the user hasn't gone to that, and the next press of a key would hit it.
 */

/** A scene, menu or dialog. One that opens takes the focus itself, so that a screen reader says its name. */
const LAYER = '[role=main][aria-label], [role=navigation], [role=dialog], [role=alertdialog]'

const GROUP = '[role=group][tabindex]'

/** What had the focus last in each layer, and the group around it, if any. */
const places = new WeakMap<Element, HTMLElement[]>()

const isReachable = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.matches(':disabled, [inert], [inert] *')

/** By the side menu, or while something runs. It will have the focus back. */
const isCovered = (element: Element | undefined) => element?.isConnected && element.closest('[inert]') !== null

function isInSight(element: Element): boolean {
  const [box] = element.getClientRects()
  return !!box && document.elementsFromPoint(box.x + box.width / 2, box.y + box.height / 2).includes(element)
}

function focusItself(layer: HTMLElement) {
  // A dialog that could have the focus from the beginning would keep it from its first field.
  layer.tabIndex = -1
  layer.focus({ preventScroll: true })
}

addEventListener('focusin', ({ target }) => {
  const layer = target instanceof HTMLElement && target.closest(LAYER)
  if (!layer || isCovered(places.get(layer)?.[0])) return
  const group = target.closest<HTMLElement>(GROUP)
  places.set(layer, group ? [target, group] : [target])
})

/** Who leaves a field for nothing else has put away the keyboard of their phone, and doesn't want it back. */
addEventListener('focusout', ({ target, relatedTarget }) => {
  const layer = target instanceof Element && target.closest<HTMLElement>(LAYER)
  // A tap gives the focus to a button and presses it at once, and the button may then be gone.
  if (!layer || relatedTarget) return
  // Only then does the browser know whether a frame has it next.
  setTimeout(() => {
    if (document.activeElement === document.body && isReachable(target)) focusItself(layer)
  })
})

function keepFocus() {
  const layer = [...document.querySelectorAll<HTMLElement>(LAYER)].findLast(isReachable)
  // The side menu is closed then, and begins anew when it opens again.
  for (const menu of layer?.querySelectorAll('[role=navigation]') ?? []) places.delete(menu)
  const focused = document.activeElement ?? document.body
  if (!layer || (focused !== document.body && isReachable(focused))) return
  const place = places.get(layer) ?? []
  if (isCovered(place[0])) return
  const next = place.find((element) => isReachable(element) && isInSight(element))
  if (next) next.focus({ preventScroll: true })
  else focusItself(layer)
}

/** A dialog takes the focus only once it has faded in. Before that, keys would still reach what lies below. */
function coverWhatLiesBelow() {
  const levels = [...document.querySelectorAll<HTMLElement>('#root, div[aria-modal]')]
  for (const level of levels) {
    const isBelow = level !== levels.at(-1)
    if (level.inert !== isBelow) level.inert = isBelow
  }
}

/** Milliseconds in which a change of scene or a closing dialog settles: a screen reader would say each step. */
const SETTLING = 50
let timer: ReturnType<typeof setTimeout> | undefined

new MutationObserver(() => {
  coverWhatLiesBelow()
  clearTimeout(timer)
  timer = setTimeout(keepFocus, SETTLING)
}).observe(document.body, {
  childList: true,
  subtree: true,
  attributeFilter: ['class', 'disabled', 'inert', 'aria-label'],
})
