import { readFile } from 'node:fs/promises'

import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader'

/** What a phone's camera reads in a picture: the texts of its QR codes. */
export async function readCode(picture: Buffer): Promise<string[]> {
  // Left to itself it would fetch this from the network.
  const wasmBinary = await readFile(require.resolve('zxing-wasm/reader/zxing_reader.wasm'))
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasmBinary).buffer } })
  const codes = await readBarcodes(picture)
  return codes.map(({ text }) => text)
}
