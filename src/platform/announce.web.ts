/** A screen reader says what changes in here, if it was there before. */
const region = document.createElement('div')
region.setAttribute('role', 'status')
region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'
document.body.append(region)

/** Has a screen reader say something that the user can't find by themselves. The returned function takes it back. */
export function announce(text: string): () => void {
  region.textContent = text
  return () => {
    // Something else may have been said since.
    if (region.textContent === text) region.textContent = ''
  }
}
