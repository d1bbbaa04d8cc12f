import { isDevelopment } from './configuration'

/**
 * Where this browser is said to be: what somebody has typed on the development page as `position`, such as
 * "3.139, 101.687", and as the address in the `wifi`. In a release it counts for nothing.
 */
export const typedWhereabouts = (): URLSearchParams =>
  new URLSearchParams(isDevelopment ? document.cookie.match(/(?:^|; )tavlo-place=([^;]*)/)?.[1] : '')
