import { useState } from 'react'

import { createSender } from './createSender'

/** For what a screen sends and mustn't count twice, one thing after the other. */
export const useSender = <Data = unknown>() => useState(createSender<Data>)[0]
