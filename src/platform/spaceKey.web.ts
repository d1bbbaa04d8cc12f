/** Space chooses a tick box, an option or a tab, as Enter does. The library sees to it only for buttons. */
addEventListener('keydown', (event) => {
  const { key, target, repeat } = event
  if (key !== ' ' || !(target instanceof HTMLElement)) return
  if (!target.matches('div:is([role=checkbox], [role=radio], [role=tab])')) return
  // The page would scroll.
  event.preventDefault()
  if (!repeat) target.click()
})
