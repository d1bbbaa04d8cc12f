import { useState } from 'react'

import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import type { TimeTrackingTeam } from '../Timesheet'
import { inspectOffice } from './checkOffice'
import { NotInRangeModal } from './NotInRangeModal'
import { FRESH, type Place, readPlace } from './readPlace'

interface Refusal {
  place: Place
  kilometres?: number
  answer: (isRetrying: boolean) => void
}

/** Lets the user on only where the team may clock in, which a fresh reading tells. The screen draws the `dialog`. */
export function useOffice() {
  const { busy, track } = useCall()
  const { isOnTop } = useScene()
  const [refusal, setRefusal] = useState<Refusal>()
  const [isOpen, setIsOpen] = useState(false)

  /** Where the device is, once that is where the team may clock in; null when the user gives up. */
  async function enter(team: TimeTrackingTeam): Promise<Place | null> {
    const place = await track(readPlace(FRESH))
    // Whoever goes back while the device looks for its position has thought better of it.
    if (!isOnTop()) return null
    const { isAtOffice, kilometres } = inspectOffice(team, place)
    if (isAtOffice) return place
    setIsOpen(true)
    const isRetrying = await new Promise<boolean>((answer) => setRefusal({ place, kilometres, answer }))
    return isRetrying ? enter(team) : null
  }

  const goOn = useAfterClosing((isRetrying: boolean) => refusal?.answer(isRetrying))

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
