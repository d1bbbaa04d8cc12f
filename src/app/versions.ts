/** "2.10.0-231116" without what follows the "-". */
const plain = (version: string) => version.split('-')[0] ?? ''

/** Whether the server asks for a newer version than the device has. Fields count as numbers; a longer version is newer. */
export function isOutdated(deviceVersion: string, serverVersion: string): boolean {
  const device = plain(deviceVersion).split('.')
  const server = plain(serverVersion).split('.')
  for (const [place, field] of server.entries()) {
    if (place >= device.length) return true
    const difference = parseInt(field, 10) - parseInt(device[place] ?? '', 10)
    if (difference) return difference > 0
  }
  return false
}
