/*
 * Starts a search from an effect as soon as the choices are complete, and again when one of them
 * changes. A search that was overtaken, or whose screen is covered, reports nothing here.
 */
import { useEffect, useEffectEvent } from 'react'

import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import type { MileageForm } from './MileageForm'
import type { MileageRates } from './useMileageRates'

/** Looks for the rate once the day, the vehicle and the currency of a journey are chosen, and tells when there is none. */
export function useRateSearch({ journeyOf, findPrice }: MileageRates, form: MileageForm): void {
  const { isOnTop } = useScene()
  const { vehicle, currency, date_from, is_dynamic_mileage } = journeyOf(form)
  // False with distance bands, so a change of date then starts no search.
  const day = is_dynamic_mileage && date_from
  const isChosen = Boolean(vehicle && currency && (day || !is_dynamic_mileage))
  const tell = useAfterClosing((fault: string) => void notify(t('common.error'), fault))

  // Reads the latest form without being a dependency: typing a distance doesn't search again.
  const search = useEffectEvent(async (isOvertaken: () => boolean) => {
    const { fault } = await findPrice(form)
    if (fault && !isOvertaken() && isOnTop()) tell(fault)
  })
  useEffect(() => {
    if (!isChosen) return
    let isOvertaken = false
    void search(() => isOvertaken)
    return () => {
      isOvertaken = true
    }
  }, [isChosen, day, vehicle?.id, currency?.id])
}
