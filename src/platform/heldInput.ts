import { NavigationRouteContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'

/** The screens that hold what was entered and isn't kept anywhere else, by their place in the stack. */
const holding = new Set<string | undefined>()

/** Says whether the screen of this component holds such input. */
export function useHeldInput(isHeld: boolean): void {
  const key = useContext(NavigationRouteContext)?.key
  useEffect(() => {
    if (!isHeld) return
    holding.add(key)
    return () => void holding.delete(key)
  }, [isHeld, key])
}

export const holdsInput = (key: string | undefined): boolean => holding.has(key)

/** Whether any screen does. */
export const isInputHeld = (): boolean => holding.size > 0
