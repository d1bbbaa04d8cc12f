import type { ReactNode } from 'react'

import type { Reply } from '../api/reply'
import { useLoad } from '../api/useLoad'
import { LoadFailure } from './LoadFailure'
import { ScreenLayout } from './ScreenLayout'

interface Props<Data> {
  /** The title until the screen itself shows. */
  headerText?: string
  load: () => Promise<Reply<Data>>
  children: (data: Data) => ReactNode
}

/** For a screen that expects what others have loaded before they open it, where nobody has. */
export function LoadedScreen<Data>({ headerText, load, children }: Props<Data>) {
  const { data, failure, reload } = useLoad(load)
  if (data !== undefined) return children(data)
  return (
    <ScreenLayout headerText={headerText} busy={!failure}>
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
    </ScreenLayout>
  )
}
