import { useState } from 'react'

import { createSender } from '../api/createSender'
import { mayRepeat } from './dialogs'

/** The `sendOnce` of a form, whose input mustn't count twice. */
export const useSender = <Data = unknown>() => useState(() => createSender<Data>(mayRepeat, true))[0]
