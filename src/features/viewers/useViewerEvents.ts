import { useEffect } from 'react'

import { firebaseLogEvent } from '../../platform/analytics'

/** Tells analytics that a page of this name opens; the returned function, that the user goes back from it. */
export function useViewerEvents(event?: string): () => void {
  useEffect(() => {
    if (event) firebaseLogEvent(`view_${event}_screen`)
  }, [event])

  return () => {
    if (event) firebaseLogEvent(`click_back_${event}_screen`)
  }
}
