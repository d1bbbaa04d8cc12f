import { spawnSync } from 'node:child_process'

/** The same picture in a smaller file, where pngquant is installed. */
export function smallerPicture(png) {
  const { status, stdout } = spawnSync('pngquant', ['--quality=80-100', '--strip', '--speed=1', '-'], { input: png })
  return status === 0 ? stdout : png
}
