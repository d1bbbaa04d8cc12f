import { useEffect, useEffectEvent, useState } from 'react'

import { countriesAt } from '../platform/countriesAt'
import { getLocationPermission, type PositionOptions, readPosition } from '../platform/position'
import { t } from '../texts/translator'
import { notify } from './dialogs'

const reading: PositionOptions = { highAccuracy: false, timeout: 20000 }

/** Whether the device is known to be outside Malaysia. Where its place can't be found, it isn't. */
async function isAbroad(): Promise<boolean> {
  try {
    return (await countriesAt(await readPosition(reading))).some((country) => country !== 'Malaysia')
  } catch {
    return false
  }
}

/** For what is sold in Malaysia alone: finds out where the user is, once. */
export function useIsAbroad(onRefusal?: () => void) {
  const [isOutside, setIsOutside] = useState(false)
  const check = useEffectEvent(async () => {
    if (onRefusal && (await getLocationPermission())) onRefusal()
    else setIsOutside(await isAbroad())
  })
  useEffect(() => void check(), [])
  return isOutside
}

export const tellMalaysiaOnly = (): Promise<void> => notify(t('store.use_in_malaysia'), t('store.use_in_malaysia_desc'))
