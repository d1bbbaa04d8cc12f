import { InteractionManager } from 'react-native'

/** In milliseconds, for each round of work. */
const ROUND = 10

// A list would else draw its next rows when the browser is idle, which it never is while the user goes on scrolling. This has
// to come before the first animation: work that once waits for an idle moment holds back all that follows.
InteractionManager.setDeadline(ROUND)
