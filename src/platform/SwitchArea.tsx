/** What a finger may hit to turn a switch. A phone's own switches are large enough. */
export { Fragment as SwitchArea } from 'react'
