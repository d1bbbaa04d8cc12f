import { download } from './download'

const picture = { size: 900 } as Blob

test.each<[file: string, status: number, headers: Record<string, string>, isGood: boolean]>([
  ['as long as announced', 200, { 'Content-Length': '900' }, true],
  ['of unknown length', 200, {}, true],
  ['packed on its way', 200, { 'Content-Length': '950', 'Content-Encoding': 'gzip' }, true],
  ['cut off', 200, { 'Content-Length': '901' }, false],
  ['refused', 404, { 'Content-Length': '900' }, false],
])('a file %s', async (_, status, headers, isGood) => {
  globalThis.fetch = async () =>
    ({ ok: status === 200, status, headers: new Headers(headers), blob: async () => picture }) as Response
  const arrived = download('https://files.example/logo.png?key=secret')
  await (isGood ? expect(arrived).resolves.toBe(picture) : expect(arrived).rejects.toThrow(/logo.png: /))
})
