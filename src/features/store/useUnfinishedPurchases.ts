import { useEffect, useEffectEvent, useRef } from 'react'

import type { Id } from '../../api/byValue'
import { useCall } from '../../api/useCall'
import { open, useIsOnTop, useScene } from '../../platform/navigation'
import { finishPurchase, isRefusal, tabOf, tellRefusal, unfinishedOf } from './unfinishedPurchases'

/**
 * Has the server hand over what was paid for without a proper answer, whenever the user comes to the home of the store.
 * How it went is told there, one purchase at each visit. Returns what does the same at once.
 */
export function useUnfinishedPurchases(buyer: Id): () => void {
  const scene = useScene()
  const { call } = useCall()
  const isOnTop = useIsOnTop()
  const isRunning = useRef(false)

  async function finishNext(): Promise<void> {
    for (const { referenceId } of await unfinishedOf(buyer)) {
      // Another screen may have finished it meanwhile.
      const unfinished = (await unfinishedOf(buyer)).find((one) => one.referenceId === referenceId)
      if (!unfinished) continue
      const { item, isRefused } = unfinished
      const reply = await finishPurchase(call, buyer, unfinished)
      // Whoever has gone on hears of it when they come back.
      if (!scene.isOnTop()) return
      if (reply.ok) return open('StoreSuccessContainer', { item, transaction: reply.data, unfinished })
      if (isRefused || !isRefusal(reply)) continue
      await tellRefusal(unfinished, reply)
      if (scene.isOnTop()) open('StoreTransactionContainer', { screen: tabOf(item) })
      return
    }
  }

  async function finishAll(): Promise<void> {
    if (isRunning.current) return
    isRunning.current = true
    await finishNext()
    isRunning.current = false
  }

  const comeBack = useEffectEvent(() => void finishAll())
  useEffect(() => {
    if (isOnTop) comeBack()
  }, [isOnTop])

  return () => void finishAll()
}
