import { isDevelopment } from '../platform/configuration'
import { open } from '../platform/navigation'
import { isScene } from './scenes'

/** The properties in an address: whoever writes one by hand may slip. */
function readProps(text: string | null): object {
  try {
    return Object(JSON.parse(text || '{}'))
  } catch {
    return {}
  }
}

function openAddressedScene(): void {
  const page = new URL(location.href)
  const scene = page.searchParams.get('scene')
  if (!scene) return
  const props = readProps(page.searchParams.get('props'))
  // Loading the page anew doesn't repeat it.
  page.searchParams.delete('scene')
  page.searchParams.delete('props')
  history.replaceState(null, '', page)
  if (isScene(scene)) open(scene, props)
}

/**
 * The page's address may name a scene, and what it is opened with: "/?scene=LeavesContainer&props={}". Until the returned
 * function is called, it opens, too, when the address changes.
 */
export function followAddress(): () => void {
  // Elsewhere a link could act for whoever follows it.
  if (!isDevelopment) return () => {}
  openAddressedScene()
  addEventListener('popstate', openAddressedScene)
  return () => removeEventListener('popstate', openAddressedScene)
}
