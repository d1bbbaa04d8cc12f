import { isInputHeld } from './heldInput'

/** Where the browser keeps who is signed in. */
const PLACE = 'protected:account_login'

const userIn = (record: string | null) => Object(JSON.parse(record ?? '{}')).username

/** Runs when another tab has signed somebody in or out, until the returned function is called. */
export function onOtherUser(listener: () => void): () => void {
  const hear = ({ key, oldValue, newValue }: StorageEvent) => {
    if (key === PLACE && userIn(oldValue) !== userIn(newValue)) listener()
  }
  addEventListener('storage', hear)
  return () => removeEventListener('storage', hear)
}

/** Whoever closes the page or loads it anew is asked first, as on the way back from a form. */
function askFirst(event: Event) {
  if (isInputHeld()) event.preventDefault()
}
addEventListener('beforeunload', askFirst)

/** Begins anew, with nothing of the user who was here. */
export function restart(): void {
  removeEventListener('beforeunload', askFirst)
  location.reload()
}
