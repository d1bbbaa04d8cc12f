import { useEffect, useEffectEvent, useState } from 'react'

import { useCall } from '../../../api/useCall'
import { useWaiting } from '../../../api/useWaiting'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import { tellUnrecorded } from '../tellUnrecorded'
import type { TimeTrackingTeam } from '../Timesheet'
import { inspectOffice, isBoundToOffice } from './checkOffice'
import { NotInRangeModal } from './NotInRangeModal'
import { readWhereabouts, type Whereabouts } from './readWhereabouts'

interface Refusal {
  whereabouts: Whereabouts
  kilometres?: number
  answer: (isRetrying: boolean) => void
}

/** What a step at the office goes on with. */
interface Entry {
  /** Where the device is. Nothing was read where the team may clock in anywhere. */
  whereabouts?: Whereabouts
}

/**
 * Lets the user on only where the team may clock in, and not when it has taken longer than `patience` to find that out: the
 * phone was put away meanwhile. The screen draws the `dialog`.
 */
export function useOffice(patience = Infinity) {
  const { isOnTop, hasLeft } = useScene()
  const { busy, track } = useCall()
  const { rememberWish } = useWaiting()
  const [refusal, setRefusal] = useState<Refusal>()
  const [isOpen, setIsOpen] = useState(false)

  /** Resolves as soon as the device is where the team may clock in, or with nothing when the user gives up. */
  async function enter(team?: TimeTrackingTeam, maximumAge?: number): Promise<Entry | undefined> {
    if (!team || !isBoundToOffice(team)) return {}
    const isWanted = rememberWish()
    const askedAt = Date.now()
    const whereabouts = await track(readWhereabouts(maximumAge))
    if (!isWanted()) return undefined
    if (Date.now() - askedAt > patience) return tellUnrecorded()
    const { isAtOffice, kilometres } = inspectOffice(team, whereabouts)
    if (isAtOffice) return { whereabouts }
    if (!isOnTop()) return tellUnrecorded()
    setIsOpen(true)
    const isRetrying = await new Promise<boolean>((answer) => setRefusal({ whereabouts, kilometres, answer }))
    return isRetrying ? enter(team, 0) : undefined
  }

  // The lock may take the dialog away before anybody has read it.
  const end = useEffectEvent(() => {
    if (isOpen && !hasLeft()) void tellUnrecorded()
  })
  useEffect(() => () => end(), [])

  const goOn = useAfterClosing((isRetrying: boolean) => refusal?.answer(isRetrying), { hasAgreed: true })

  function answerRefusal(isRetrying: boolean) {
    firebaseLogEvent(`click_${isRetrying ? 'retry' : 'cancel'}_not_in_range_time_tracking`)
    setIsOpen(false)
    goOn(isRetrying)
  }

  return {
    busy,
    enter,
    dialog: refusal ? <NotInRangeModal {...refusal} visible={isOpen} onAnswer={answerRefusal} /> : null,
  }
}
