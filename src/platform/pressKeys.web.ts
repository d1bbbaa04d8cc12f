const GROUPS = '[role=tablist], [role=radiogroup], [role=menu]'
const CHOICES = ':is([role=tab], [role=radio], [role=menuitem]):not([aria-disabled=true])'

const choicesIn = (group: Element) => [...group.querySelectorAll<HTMLElement>(CHOICES)]

/** The Tab key stops once in each group: at what has the focus or is chosen, or at the first. */
function makeOneStop(group: Element) {
  const choices = choicesIn(group)
  const isChosen = (choice: Element) => choice.matches('[aria-selected=true], [aria-checked=true]')
  const stop = choices.find((choice) => choice === document.activeElement) ?? choices.find(isChosen) ?? choices[0]
  for (const choice of choices) choice.tabIndex = choice === stop ? 0 : -1
}

/**
 * Where a key leads in a group. It chooses nothing on the way: most choices load a list, and one that is passed over
 * would be asked for in vain.
 */
function neighbourOf(choice: Element, key: string): HTMLElement | undefined {
  const group = choice.closest(GROUPS)
  const choices = group ? choicesIn(group) : []
  const place = choices.findIndex((one) => one === choice)
  if (place < 0) return
  if (key === 'Home') return choices[0]
  if (key === 'End') return choices.at(-1)
  if (key === 'ArrowRight' || key === 'ArrowDown') return choices[(place + 1) % choices.length]
  if (key === 'ArrowLeft' || key === 'ArrowUp') return choices.at(place - 1)
  return
}

/**
 * Space chooses a tick box, an option, a tab or an entry of a menu, as Enter does, and Enter follows a link. The library
 * sees to it only for buttons.
 */
const isPress = (element: Element, key: string) =>
  key === ' '
    ? element.matches('div:is([role=checkbox], [role=radio], [role=tab], [role=menuitem])')
    : key === 'Enter' && element.matches('div[role=link]')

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

addEventListener('keydown', (event) => {
  const { key, target, repeat, altKey, ctrlKey, metaKey } = event
  if (key === 'Tab') document.querySelectorAll(GROUPS).forEach(makeOneStop)
  if (!(target instanceof HTMLElement) || altKey || ctrlKey || metaKey) return
  const neighbour = neighbourOf(target, key)
  if (!neighbour && !isPress(target, key)) return
  // The page would scroll.
  event.preventDefault()
  if (neighbour) {
    neighbour.focus()
    // As the band itself shows one that is tapped: at its end an arrow would cover it.
    neighbour.scrollIntoView({ block: 'nearest', inline: 'center' })
  } else if (!repeat) target.click()
})
