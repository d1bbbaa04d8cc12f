/** What a key presses as a tap would. The library sees to it only for buttons. */
const PRESSED_BY: Record<string, string> = {
  ' ': 'div:is([role=checkbox], [role=radio], [role=tab], [role=menuitem])',
  Enter: 'div[role=link]',
}

addEventListener('keydown', (event) => {
  const { key, target, repeat } = event
  const pressed = PRESSED_BY[key]
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return
  // The page would scroll.
  event.preventDefault()
  if (!repeat) target.click()
})

/** Held down, Enter would send a form again and again, and close unread what the server says to it. */
function pressOnce(event: KeyboardEvent) {
  const { key, repeat, target } = event
  if (!repeat || key !== 'Enter') return
  // In a long text it makes as many lines as the user wants.
  if (target instanceof Element && target.matches('textarea, [contenteditable]')) return
  event.preventDefault()
  event.stopPropagation()
}
// Before the field or button itself hears of it.
addEventListener('keydown', pressOnce, { capture: true })
