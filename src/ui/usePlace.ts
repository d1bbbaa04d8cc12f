import { useEffect, useState } from 'react'

import { countriesAt } from '../platform/countriesAt'
import { type PositionOptions, readPosition } from '../platform/position'
import { PositionError } from '../platform/PositionError'
import { t } from '../texts/translator'
import { notify } from './dialogs'

const reading: PositionOptions = { highAccuracy: false, timeout: 20000 }

type Place = 'home' | 'abroad' | 'refused'

/** Where the device is; at home where that can't be found out. */
async function findPlace(): Promise<Place> {
  try {
    const countries = await countriesAt(await readPosition(reading))
    return countries.some((country) => country !== 'Malaysia') ? 'abroad' : 'home'
  } catch (error) {
    return error instanceof PositionError && error.code === PositionError.REFUSED ? 'refused' : 'home'
  }
}

/** For what is sold in Malaysia alone: finds out once where the user is. */
export function usePlace(): Place {
  const [place, setPlace] = useState<Place>('home')
  useEffect(() => void findPlace().then(setPlace), [])
  return place
}

export const tellMalaysiaOnly = (): Promise<void> => notify(t('store.use_in_malaysia'), t('store.use_in_malaysia_desc'))
