/*
 * Stands in for the camera in a browser with a small form, which passes on the typed text at each
 * submit and never calls `onError`.
 */
import type { CodeReaderProps } from './CodeReader'

const field = { flex: 1, minWidth: 0, padding: 12, border: 0, borderRadius: 10, font: '16px Roboto, sans-serif' }

/** Takes the text of the code from the keyboard. */
export const CodeReader = ({ onRead }: CodeReaderProps) => (
  <form
    onSubmit={(event) => {
      // Otherwise the browser would submit the form itself and load the page anew.
      event.preventDefault()
      onRead(String(new FormData(event.currentTarget).get('code')))
    }}
    style={{ flex: 1, display: 'flex', alignItems: 'center', gap: 12, padding: 20 }}
  >
    <input name="code" aria-label="QR code" placeholder="Text of the QR code" required autoFocus style={field} />
    <button style={{ ...field, flex: 'none' }}>Read</button>
  </form>
)
