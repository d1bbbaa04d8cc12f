/*
 * Checks when a download counts as whole. The table gives fetch a ready reply and sets the
 * announced length against the 900 bytes of the picture. The second test puts the browser's way of
 * reading in place and feeds it a slow stream under fake timers.
 */
import { download } from './download'

const picture = { size: 900 } as Blob

test.each<[file: string, status: number, headers: Record<string, string>, isGood: boolean]>([
  ['as long as announced', 200, { 'Content-Length': '900' }, true],
  ['of unknown length', 200, {}, true],
  ['packed on its way', 200, { 'Content-Length': '950', 'Content-Encoding': 'gzip' }, true],
  ['cut off', 200, { 'Content-Length': '901' }, false],
  ['refused', 404, { 'Content-Length': '900' }, false],
])('a file %s', async (_, status, headers, isGood) => {
  // Phones, too, offer the pieces of a reply, but can't put them together.
  const reply = { body: {}, blob: async () => picture } as Response
  globalThis.fetch = async () => ({ ...reply, ok: status === 200, status, headers: new Headers(headers) })
  const arrived = download('https://files.example/logo.png?key=secret')
  // The first pattern ends right after the status and has no query in the address, so a key that
  // slipped into the error would fail the test. The second is for the file cut off: 900 of 901.
  await (isGood
    ? expect(arrived).resolves.toBe(picture)
    : expect(arrived).rejects.toThrow(/^https:\/\/files.example\/logo.png: 404$|^900 of 901/))
})

test('in a browser a large file takes as long as it needs while pieces of it arrive', async () => {
  // The download imported above is bound to the phone's contentOf already. Only an emptied
  // registry lets the module, required anew, pick up the browser's.
  jest.resetModules()
  jest.doMock('./contentOf', () => jest.requireActual('./contentOf.web'))
  const { download } = jest.requireActual('./download')
  jest.useFakeTimers()
  const minutes = 5
  globalThis.fetch = async () => {
    const body = new ReadableStream({
      async start(pieces) {
        for (let minute = 0; minute < minutes; minute++) {
          // The pieces take 5 × 59 = 295 seconds together, but no wait between two of them reaches
          // a minute. The 300 seconds advanced below cover them all.
          await new Promise((resolve) => setTimeout(resolve, 59_000))
          pieces.enqueue(new Uint8Array(100))
        }
        pieces.close()
      },
    })
    // Packed on its way, a small file is longer, and a browser doesn't tell that another site has packed it.
    return { ok: true, headers: new Headers({ 'Content-Length': '520' }), body } as Response
  }
  const arrived = download('https://files.example/film.mp4')
  await jest.advanceTimersByTimeAsync(minutes * 60_000)
  // 500 bytes arrive where 520 were announced, and still count as the whole file.
  expect((await arrived).size).toBe(100 * minutes)
})
