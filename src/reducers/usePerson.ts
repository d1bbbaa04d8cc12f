import type { Id } from '../api/byValue'
import { useAppSelector } from './store'

/** Who is signed in, whatever they have typed: their name, their e-mail address or that of an outside account. */
export interface Person {
  /** The same each time; what they have typed where the server doesn't say who it is. */
  id: Id
  /** What they have typed this time. Earlier releases kept things under it. */
  username: string
}

export function usePerson(): Person {
  const username = useAppSelector(({ authReducer }) => authReducer.username)
  const id = useAppSelector(({ authReducer }) => authReducer.employment_info_id) ?? username
  return { id, username }
}
