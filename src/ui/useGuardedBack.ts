import { noteWrite } from '../api/writes'
import { useHeldInput } from '../platform/heldInput'
import { useScene } from '../platform/navigation'
import { useBackButton } from '../platform/useBackButton'
import { warn } from './dialogs'

/** The screens whose input is on its way to the server. */
const sending = new Set<string | undefined>()

/**
 * Keeps a guarded screen open until its input has been sent. Who left it would believe
 * that nothing was, and send it again.
 */
export async function stayWhileSending<Result>(key: string | undefined, work: Promise<Result>): Promise<Result> {
  sending.add(key)
  try {
    return await noteWrite(work)
  } finally {
    sending.delete(key)
  }
}

/**
 * Leaves a screen, after the question when there is one: something that was entered would be lost. The phone's back
 * button does it from here; the returned function is for the arrow in the header.
 */
export function useGuardedBack(question: string | false, leave?: false | (() => void)): () => void {
  const { key, close } = useScene()
  useHeldInput(Boolean(question))

  async function goBack() {
    if (sending.has(key)) return
    if (question && !(await warn(question))) return
    // The question may have been open before it was sent.
    if (sending.has(key)) return
    if (leave) leave()
    else close()
  }

  const leaveNow = () => void goBack()
  useBackButton(leaveNow)
  return leaveNow
}
