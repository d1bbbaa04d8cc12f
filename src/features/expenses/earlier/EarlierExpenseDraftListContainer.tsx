import type { ComponentProps } from 'react'
import { lazily } from '../../../ui/lazily'

const ExpenseDraftListContainer = lazily(() => import('../claim/ExpenseDraftListContainer'))

/** The claims that the user began, to go on with in the earlier forms. */
export default function EarlierExpenseDraftListContainer(props: ComponentProps<typeof ExpenseDraftListContainer>) {
  return <ExpenseDraftListContainer {...props} generation="earlier" />
}
