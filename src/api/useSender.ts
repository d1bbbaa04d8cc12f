import { useState } from 'react'

import { createSender } from './createSender'

/** The `sendOnce` of a screen, for what it sends and mustn't count twice. */
export const useSender = <Data = unknown>() => useState(createSender<Data>)[0]
