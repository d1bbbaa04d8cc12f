const CHOICES = 'div:is([role=checkbox], [role=radio], [role=tab], [role=menuitem])'

/**
 * Space chooses a tick box, an option, a tab or an entry of a menu, as Enter does, and Enter follows a link. The library
 * sees to it only for buttons.
 */
addEventListener('keydown', (event) => {
  const { key, target, repeat } = event
  if (!(target instanceof HTMLElement)) return
  if (!(key === ' ' && target.matches(CHOICES)) && !(key === 'Enter' && target.matches('div[role=link]'))) return
  // The page would scroll.
  event.preventDefault()
  if (!repeat) target.click()
})
