import { firebaseLogEvent } from '../platform/analytics'

/** The names under which analytics hears that a question opens, and how it is answered. */
export interface AnswerEvents {
  ask: string
  agree: string
  refuse: string
}

/** Tells analytics of a question that has just opened. Yields its answer. */
export async function logAnswer({ ask, agree, refuse }: AnswerEvents, answer: Promise<boolean>): Promise<boolean> {
  firebaseLogEvent(ask)
  const isSure = await answer
  firebaseLogEvent(isSure ? agree : refuse)
  return isSure
}
