import type { ComponentProps } from 'react'

import { firebaseLogEvent } from '../platform/analytics'
import { CollapsibleSection } from './CollapsibleSection'

type Props = Pick<ComponentProps<typeof CollapsibleSection>, 'title' | 'left' | 'startsOpen' | 'children'>

/** A part of a list that folds away below its title. */
export const ListSection = (section: Props) => (
  <CollapsibleSection
    margin={20}
    onPress={() => firebaseLogEvent(`click_${section.title.replaceAll(' ', '_').toLowerCase()}_checklist`)}
    {...section}
  />
)
