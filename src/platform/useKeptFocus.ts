import { type RefObject, useEffect } from 'react'
import type { View } from 'react-native'

const isGone = (element: Element) => !element.checkVisibility() || element.matches(':disabled, [inert] *')

/**
 * A page takes the focus itself when what had it vanishes or can't be used any more: a button that has done its work, a
 * row of a list that loads anew. Else the browser would forget where the user was.
 */
export function useKeptFocus(isOnTop: boolean, page: RefObject<View | null>): void {
  useEffect(() => {
    const element: unknown = page.current
    if (!isOnTop || !(element instanceof HTMLElement)) return
    /** What had the focus last; nothing where the page has just come back. */
    let last: Element | undefined
    let timer: ReturnType<typeof setTimeout> | undefined

    function check() {
      if (!(element instanceof HTMLElement) || document.activeElement !== document.body) return
      // What is inert for the moment gets the focus back by itself; a dialog looks after its own.
      if (element.querySelector('[inert]') || document.querySelector('[aria-modal]')) return
      if (!last || isGone(last)) element.focus({ preventScroll: true })
    }
    // The browser takes the focus away a little after the change.
    const observer = new MutationObserver(() => {
      clearTimeout(timer)
      timer = setTimeout(check, 50)
    })
    const remember = ({ target }: Event) => {
      if (target instanceof Element) last = target
    }
    observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['class', 'disabled', 'inert'] })
    addEventListener('focusin', remember)
    addEventListener('pointerdown', remember)
    return () => {
      clearTimeout(timer)
      observer.disconnect()
      removeEventListener('focusin', remember)
      removeEventListener('pointerdown', remember)
    }
  }, [isOnTop, page])
}
