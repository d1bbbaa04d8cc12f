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
 * So does the browser's own way back. A page hears of it only when it has led to another entry of the history: to one of
 * these, which lie below the page's last one, and from there up again, or out of the application. There are several
 * because the browser counts quick presses while the page is still busy with the first.
 */
const BELOW = 3
let length = 0

/** Browsers pass over entries that a page adds unless the user has just touched it. */
function keepLastEntry(): void {
  // Pages in frames add their own, which lead nowhere once the frame has gone.
  if (history.state === BELOW && history.length === length) return
  const { href, pathname } = location
  // What the address asks for isn't done again on the way back.
  history.replaceState(0, '', pathname)
  for (let place = 1; place < BELOW; place++) history.pushState(place, '')
  history.pushState(BELOW, '', href)
  length = history.length
}
for (const touch of ['click', 'keydown']) addEventListener(touch, keepLastEntry, { capture: true })

addEventListener('popstate', () => {
  const place: unknown = history.state
  if (typeof place !== 'number' || place === BELOW) return
  if (hasDialog()) {
    document.activeElement?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))
  } else if (!goBack()) return history.go(-place || -1)
  history.go(BELOW - place)
})
