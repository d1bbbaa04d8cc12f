/*
 * A page hears of the browser's back button only when that has led to an earlier entry of the history. The application
 * therefore adds entries of its own, and rests on the last:
 *
 *   the page before | 0 | 1 | 2 | REST
 *
 * From each of the others it returns to `REST`, or leaves. One would be too few: the browser counts quick presses while
 * the page is busy with the first.
 */
const REST = 3

/** The length of the history when the entries were added. */
let length = 0

function addEntries(): void {
  // Pages in frames add their own, which lead nowhere once the frame has gone.
  if (history.state === REST && history.length === length) return
  const { href, pathname } = location
  // What the address asks for isn't done again on the way back.
  history.replaceState(0, '', pathname)
  for (let place = 1; place < REST; place++) history.pushState(place, '')
  history.pushState(REST, '', href)
  length = history.length
}
// At every touch: browsers pass over entries that a page has added without one.
for (const touch of ['click', 'keydown']) addEventListener(touch, addEntries, { capture: true })

/** `goBack` answers false where nothing is left to go back from: the browser then leaves the application. */
export function onBrowserBack(goBack: () => boolean): void {
  addEventListener('popstate', () => {
    const place: unknown = history.state
    if (typeof place !== 'number' || place === REST) return
    if (goBack()) history.go(REST - place)
    // To 0, of which this hears again, and from there out.
    else history.go(place > 0 ? -place : -1)
  })
}
