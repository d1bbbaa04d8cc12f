import { useEffect } from 'react'

import { announceLoading } from './announceLoading'
import { Spinner } from './Spinner'

/** Stands where the next rows of a list are still to come. */
export function ListSpinner() {
  useEffect(announceLoading, [])
  return <Spinner size="large" />
}
