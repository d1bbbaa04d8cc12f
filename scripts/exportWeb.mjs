import { readdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import zlib from 'node:zlib'

import { expo, PROJECT } from './run.mjs'

const packers = {
  br: promisify(zlib.brotliCompress),
  gz: promisify(zlib.gzip),
}

/**
 * The tools put what several scenes share into one file and have the page load it first. The first screen needs none of
 * it, and would wait for it on a weak network, so the page only names it.
 */
async function deferSharedCode(folder) {
  const page = join(folder, 'index.html')
  const html = await readFile(page, 'utf8')
  const script = /<script src="([^"]+\/__common-[^"]+)" defer><\/script>/
  await writeFile(page, html.replace(script, '<meta name="shared-code" content="$1">'))
}

/** Makes the production web build of a project, with a packed twin beside every file that shrinks. */
export async function exportWeb(folder, project = PROJECT) {
  await expo(['export', '--platform', 'web', '--output-dir', folder], { cwd: project })
  await deferSharedCode(folder)
  const files = await readdir(folder, { recursive: true })
  const packed = files.filter((file) => /\.(js|html|css|json|svg|wasm|ttf)$/.test(file))
  await Promise.all(
    packed.map(async (file) => {
      const data = await readFile(join(folder, file))
      for (const [ending, pack] of Object.entries(packers))
        await writeFile(join(folder, `${file}.${ending}`), await pack(data))
    }),
  )
}
