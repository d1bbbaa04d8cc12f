import { pop, stack } from './navigation'

type Handler = () => boolean
const handlers: Handler[] = []

/** `handler` answers true when it has dealt with the press; otherwise the scene on top closes. */
export function onBackButton(handler: Handler): () => void {
  handlers.push(handler)
  return () => {
    handlers.splice(handlers.indexOf(handler), 1)
  }
}

/** False where nothing is left to go back from. */
function goBack(): boolean {
  if (handlers.toReversed().some((handler) => handler())) return true
  if (stack().length <= 1) return false
  pop()
  return true
}

const hasDialog = () => document.querySelector('[aria-modal]') !== null

/** Escape takes the part of a phone's back button. A dialog or sheet on top hears it by itself. */
addEventListener('keydown', ({ key }) => {
  if (key === 'Escape' && !hasDialog()) goBack()
})

/**
 * So does the browser's own back button. A page hears of it only when it has led to an earlier entry of the history. The
 * application therefore adds entries of its own, numbered from 0, and rests on the last. From each of the others it
 * returns there, or leaves. One would be too few: the browser counts quick presses while the page is busy with the first.
 */
const LAST = 3
/** The length of the history when the entries were added. */
let length = 0

/** At every touch: browsers pass over entries that a page has added without one. */
function restOnLast(): void {
  // Pages in frames add their own, which lead nowhere once the frame has gone.
  if (history.state === LAST && history.length === length) return
  const { href, pathname } = location
  // What the address asks for isn't done again on the way back.
  history.replaceState(0, '', pathname)
  for (let place = 1; place < LAST; place++) history.pushState(place, '')
  history.pushState(LAST, '', href)
  length = history.length
}
for (const touch of ['click', 'keydown']) addEventListener(touch, restOnLast, { capture: true })

/** Dialogs and sheets listen for the key's release. */
const closeDialog = () =>
  document.activeElement?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))

addEventListener('popstate', () => {
  const place: unknown = history.state
  if (typeof place !== 'number' || place === LAST) return
  if (hasDialog()) closeDialog()
  // First down to 0, of which this hears again, and from there out.
  else if (!goBack()) return history.go(-place || -1)
  history.go(LAST - place)
})
