import { useState } from 'react'

import { createSender } from '../api/createSender'
import { mayRepeat } from './dialogs'

/** The `sendOnce` of a screen, for what it sends and mustn't count twice. */
export const useSender = <Data = unknown>() => useState(() => createSender<Data>(mayRepeat))[0]
