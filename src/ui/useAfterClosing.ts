import { topOfStack } from '../platform/navigation'
import { useOnceClosed } from './useOnceClosed'

/**
 * For what a dialog, sheet or menu leads to, once it is gone. Nothing comes of it when a message or the lock has covered the
 * screen meanwhile.
 */
export function useAfterClosing<Arguments extends unknown[]>(next: (...given: Arguments) => void) {
  const goOn = useOnceClosed((scene: object | undefined, ...given: Arguments) => {
    if (scene === topOfStack()) next(...given)
  })
  return (...given: Arguments): void => goOn(topOfStack(), ...given)
}
