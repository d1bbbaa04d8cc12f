import { pop, stack } from './navigation'
import { onBrowserBack } from './onBrowserBack'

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

/** So does the browser's own back button. Dialogs and sheets know only Escape, and listen for the key's release. */
onBrowserBack(() => {
  if (!hasDialog()) return goBack()
  document.activeElement?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))
  return true
})
