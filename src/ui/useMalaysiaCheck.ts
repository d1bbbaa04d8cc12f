import { useEffect, useState } from 'react'

import { countriesAt } from '../platform/countriesAt'
import { type PositionOptions, readPosition } from '../platform/position'
import { PositionError } from '../platform/PositionError'
import { t } from '../texts/translator'
import { notify } from './dialogs'

const reading: PositionOptions = { highAccuracy: false, timeout: 20000 }

/** Passed also where nobody can tell in which country the device is; refused where the user doesn't let that be known. */
type MalaysiaCheck = 'passed' | 'abroad' | 'refused'

async function checkCountry(): Promise<MalaysiaCheck> {
  try {
    const countries = await countriesAt(await readPosition(reading))
    return countries.some((country) => country !== 'Malaysia') ? 'abroad' : 'passed'
  } catch (error) {
    return error instanceof PositionError && error.code === PositionError.REFUSED ? 'refused' : 'passed'
  }
}

/** Finds out once whether the user is in Malaysia, for what is sold there alone. Until then the check counts as passed. */
export function useMalaysiaCheck(): MalaysiaCheck {
  const [check, setCheck] = useState<MalaysiaCheck>('passed')
  useEffect(() => void checkCountry().then(setCheck), [])
  return check
}

export const tellMalaysiaOnly = (): Promise<void> => notify(t('store.use_in_malaysia'), t('store.use_in_malaysia_desc'))
