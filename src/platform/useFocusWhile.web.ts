import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'

/**
 * What covers the rest of the page takes the focus as soon as it is ready, unless a field in it already has it, and
 * gives it back when it goes.
 */
export function useFocusWhile(isCovering: boolean, cover: RefObject<View | null>, isReady = isCovering): void {
  const before = useRef<Element | null>(null)

  // At once: the browser soon takes the focus from an element that can't be seen any more.
  useLayoutEffect(() => {
    if (isCovering) before.current = document.activeElement
  }, [isCovering])

  useEffect(() => {
    const element: unknown = cover.current
    if (isReady && element instanceof HTMLElement && !element.contains(document.activeElement)) element.focus()
  }, [isReady, cover])

  useEffect(() => {
    if (!isCovering) return
    return () => {
      const element = before.current
      if (!(element instanceof HTMLElement)) return
      element.focus()
      if (document.activeElement === element && element !== document.body) return
      // What can't be seen any more, such as an entry of a closed menu, leaves the focus to its page; or to the one that
      // shows, where that has gone, too, or where nothing had the focus. One without a name yet takes it by itself.
      const own = element.isConnected ? element.closest<HTMLElement>('[role=main]') : null
      const named = document.querySelectorAll<HTMLElement>('[role=main][aria-label]')
      const page = own ?? [...named].findLast((one) => one.checkVisibility({ visibilityProperty: true }))
      page?.focus()
    }
  }, [isCovering])
}
