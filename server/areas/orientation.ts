/*
 * Serves a fixed list of orientation pages, the same for every caller, each with a title and the
 * address to open.
 */
import { ok, type Routes } from '../routes'

export const orientation: Routes = {
  'GET v1/orientation/get-pages': () =>
    ok(undefined, {
      pages: [
        { display_name: 'Welcome to the company', url: '/pages/orientation/welcome' },
        { display_name: 'Your first week', url: '/pages/orientation/first-week' },
        { display_name: 'Staying safe', url: '/pages/orientation/safety' },
      ],
    }),
}
