import { SECOND_TAP } from './taps'

const card = `border: 0; border-radius: 14px; padding: 20px 20px 6px; width: min(270px, 80vw); text-align: center;
  font: 15px/1.4 Roboto, sans-serif; color: #2b2b2b; overflow-wrap: anywhere`
const buttonStyle = `display: block; margin-top: 8px; width: 100%; min-height: 44px; border: 0; cursor: pointer;
  border-top: 1px solid #d8d8d8; background: none; font: 600 16px Roboto, sans-serif; color: #3374ab`

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string, style = '') {
  const made = document.createElement(tag)
  made.textContent = text
  made.style.cssText = style
  return made
}

interface Question<Value> {
  title: string
  message: string
  /** Each becomes a button that answers its value. */
  buttons: { text: string; value: Value }[]
}

/**
 * A browser's stand-in for what the phone's own system asks or tells, above everything else on the page. No shield lies
 * above a browser's dialog, so this one waits for the second of two quick taps itself, when it comes and when it goes.
 */
export function askOnPage<Value>({ title, message, buttons }: Question<Value>): Promise<Value> {
  return new Promise((resolve) => {
    const dialog = element('dialog', '', card)
    function show() {
      dialog.showModal()
      // Whoever is typing would close it unread if its button had the focus.
      dialog.focus()
    }
    dialog.setAttribute('role', 'alertdialog')
    dialog.setAttribute('aria-modal', 'true')
    dialog.setAttribute('aria-label', [title, message].filter(Boolean).join('. '))
    if (title) dialog.append(element('strong', title, 'display: block; font-size: 17px'))
    if (message) dialog.append(element('div', message, 'margin: 4px 0 8px; white-space: pre-line'))
    for (const { text, value } of buttons) {
      const button = element('button', text, buttonStyle)
      button.addEventListener('click', () => {
        // Unseen, it still keeps taps from the page.
        dialog.style.visibility = 'hidden'
        setTimeout(() => {
          dialog.close()
          dialog.remove()
          resolve(value)
        }, SECOND_TAP)
      })
      dialog.append(button)
    }
    dialog.addEventListener('keydown', (event) => {
      event.stopPropagation()
      // The browser would close the dialog, and a busy page hear the next key before it comes back.
      if (event.key === 'Escape') event.preventDefault()
    })
    dialog.addEventListener('keyup', (event) => event.stopPropagation())
    // The back button of a phone closes it all the same. Without an answer it comes back.
    dialog.addEventListener('close', () => dialog.isConnected && show())
    document.body.append(dialog)
    show()
    dialog.style.pointerEvents = 'none'
    setTimeout(() => {
      dialog.style.pointerEvents = 'auto'
    }, SECOND_TAP)
  })
}
