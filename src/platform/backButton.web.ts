import { pop } from './navigation'

type Handler = () => boolean
const handlers: Handler[] = []

/** Escape takes the part of a phone's back button. A dialog or sheet on top hears it by itself. */
addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || document.querySelector('[aria-modal]')) return
  const isHandled = handlers.toReversed().some((handler) => handler())
  if (!isHandled) pop()
})

/** `handler` answers true when it has dealt with the press; otherwise the scene on top closes. */
export function onBackButton(handler: Handler): () => void {
  handlers.push(handler)
  return () => {
    handlers.splice(handlers.indexOf(handler), 1)
  }
}

/** A page can't close the browser. */
export const leaveApplication = () => {}
