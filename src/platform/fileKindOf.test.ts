/*
 * Follows names and addresses through the lookup by ending, up to the viewer for each platform.
 * Only the last ending counts, in whatever case, and a name without a dot has none: "pdf" alone is
 * no PDF.
 */
import { device } from './device'
import { fileKindOf, fileNameAt, viewerOf } from './fileKindOf'

test.each([
  ['SCAN.PDF', 'pdf', 'pdf', 'pdf'],
  ['plan.document.pdf', 'pdf', 'pdf', 'pdf'],
  ['photo.pdf.JPeG', 'image', 'image', 'image'],
  ['welcome.html', 'web', 'web', 'web'],
  ['town-hall.pptx', 'slides', undefined, 'web'],
  ['tour.mov', 'quicktime', undefined, 'web'],
  ['letter.eml', 'mail', undefined, undefined],
  ['backup.zip', undefined, undefined, undefined],
  ['pdf', undefined, undefined, undefined],
  ['', undefined, undefined, undefined],
])('%s is %s, shown by %s, on an iPhone by %s', (name, kind, viewer, viewerOnIphone) => {
  const shownOn = (platform: typeof device.platform) => {
    // viewerOf reads the platform at each call, so changing the shared object is enough to ask for
    // both phones in turn.
    device.platform = platform
    return viewerOf(fileKindOf(name))
  }
  expect(fileKindOf(name)).toBe(kind)
  expect(shownOn('android')).toBe(viewer)
  expect(shownOn('ios')).toBe(viewerOnIphone)
})

// The query goes first, or the dot in "1.5" would give the ending. A closing slash leaves an empty
// name, and the host "pages.mov" isn't taken for a film.
test.each([
  ['https://pages.example/news/notice.pdf?valid-until=1.5#page=2', 'pdf'],
  ['https://pages.example/about.png/', undefined],
  ['https://pages.mov', undefined],
  ['', undefined],
])('%j leads to a file of the kind %s', (address, kind) => {
  expect(fileKindOf(fileNameAt(address))).toBe(kind)
})
