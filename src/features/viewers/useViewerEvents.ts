import { useEffect } from 'react'

import { firebaseLogEvent } from '../../platform/analytics'

/** Tells analytics that a page of this name opens. Yields the event for when the user goes back from it. */
export function useViewerEvents(event?: string): string | undefined {
  useEffect(() => {
    if (event) firebaseLogEvent(`view_${event}_screen`)
  }, [event])

  return event && `click_back_${event}_screen`
}
