/* Arrow keys lead through tabs, options and menus, and the Tab key past them. Browsers leave both to the page. */

const GROUP = '[role=tablist], [role=radiogroup], [role=menu]'
const CHOICE = ':is([role=tab], [role=radio], [role=menuitem]):not([aria-disabled=true])'

const choicesIn = (group: Element) => [...group.querySelectorAll<HTMLElement>(CHOICE)]

/** The Tab key stops once in each group: at what has the focus or is chosen, or at the first. */
function makeOneStop(group: Element) {
  const choices = choicesIn(group)
  const isChosen = (choice: Element) => choice.matches('[aria-selected=true], [aria-checked=true]')
  const stop = choices.find((choice) => choice === document.activeElement) ?? choices.find(isChosen) ?? choices[0]
  for (const choice of choices) choice.tabIndex = choice === stop ? 0 : -1
}

function findNext(choices: HTMLElement[], focused: HTMLElement, key: string): HTMLElement | undefined {
  const position = choices.indexOf(focused)
  if (key === 'Home') return choices[0]
  if (key === 'End') return choices.at(-1)
  if (key === 'ArrowRight' || key === 'ArrowDown') return choices[(position + 1) % choices.length]
  if (key === 'ArrowLeft' || key === 'ArrowUp') return choices.at(Math.max(position, 0) - 1)
  return
}

addEventListener('keydown', (event) => {
  const { key, target, altKey, ctrlKey, metaKey } = event
  if (key === 'Tab') document.querySelectorAll(GROUP).forEach(makeOneStop)
  // With one of these, arrows are the browser's own.
  if (altKey || ctrlKey || metaKey || !(target instanceof HTMLElement) || !target.matches(`${CHOICE}, ${GROUP}`)) return
  const group = target.closest(GROUP)
  const next = group && findNext(choicesIn(group), target, key)
  if (!next) return
  // The page would scroll.
  event.preventDefault()
  // The focus alone chooses nothing: most choices load a list, and one that is passed over would be asked for in vain.
  next.focus()
  // As the band itself shows one that is tapped: at its end an arrow would cover it.
  next.scrollIntoView({ block: 'nearest', inline: 'center' })
})
