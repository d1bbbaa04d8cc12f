import { type RefObject, useEffect } from 'react'
import type { View } from 'react-native'

/**
 * What should have the focus when a page comes on top may vanish in the same moment: a row of a list that loads anew, a
 * button of a sheet that still closes. Until the user does something, the page then takes the focus itself.
 */
export function useFocusOnReturn(isOnTop: boolean, page: RefObject<View | null>): void {
  useEffect(() => {
    const element: unknown = page.current
    if (!isOnTop || !(element instanceof HTMLElement)) return
    const observer = new MutationObserver(() => {
      // What is inert for the moment gets the focus back by itself.
      if (document.activeElement === document.body && !element.querySelector('[inert]')) element.focus()
    })
    const stop = () => observer.disconnect()
    observer.observe(document.body, { childList: true, subtree: true })
    addEventListener('keydown', stop, { once: true })
    addEventListener('pointerdown', stop, { once: true })
    return () => {
      stop()
      removeEventListener('keydown', stop)
      removeEventListener('pointerdown', stop)
    }
  }, [isOnTop, page])
}
