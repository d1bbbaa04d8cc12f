import { open, type SceneKey } from '../platform/navigation'

function openAddressedScene(): void {
  const page = new URL(location.href)
  const scene = page.searchParams.get('scene')
  if (!scene) return
  const props = JSON.parse(page.searchParams.get('props') || '{}')
  // Loading the page anew doesn't repeat it.
  page.searchParams.delete('scene')
  page.searchParams.delete('props')
  history.replaceState(null, '', page)
  open(scene as SceneKey, props)
}

/**
 * The page's address may name a scene, and what it is opened with: "/?scene=LeavesContainer&props={}". Until the returned
 * function is called, it opens, too, when the address changes.
 */
export function followAddress(): () => void {
  openAddressedScene()
  addEventListener('popstate', openAddressedScene)
  return () => removeEventListener('popstate', openAddressedScene)
}
