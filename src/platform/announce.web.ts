/** A screen reader says each message that comes in here, if the region was there before. */
const region = document.createElement('div')
region.setAttribute('role', 'status')
region.setAttribute('aria-atomic', 'false')
region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'
document.body.append(region)

/** Milliseconds after which the focus rests: some screen readers fall silent when it moves. */
const SETTLING = 150
/** Milliseconds after which a message has been heard. Whoever reads on to the end of the page shouldn't find it there. */
const HEARD = 5000

/** Has a screen reader say something that the user can't find by themselves. The returned function takes it back. */
export function announce(text: string): () => void {
  const message = document.createElement('div')
  message.textContent = text
  const timer = setTimeout(() => region.append(message), SETTLING)
  const takeBack = () => {
    clearTimeout(timer)
    message.remove()
  }
  setTimeout(takeBack, HEARD)
  return takeBack
}
