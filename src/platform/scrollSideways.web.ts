/** Pixels after which a press is a drag. */
const DRAG = 5

const scrolls = (element: Element, axis: 'x' | 'y') =>
  /auto|scroll/.test(getComputedStyle(element)[axis === 'x' ? 'overflowX' : 'overflowY']) &&
  (axis === 'x' ? element.scrollWidth > element.clientWidth : element.scrollHeight > element.clientHeight)

/** What scrolls below the mouse, also where something lies above it, but for what a dialog or another scene covers. */
function below({ clientX, clientY }: MouseEvent, axis: 'x' | 'y'): Element | undefined {
  const elements = document.elementsFromPoint(clientX, clientY)
  const end = elements.findIndex((element) => element.matches('[role=main], [aria-modal]'))
  return elements.slice(0, end).find((element) => scrolls(element, axis))
}

/** The wheel moves what lies side by side, where it has nothing to move up or down. */
addEventListener(
  'wheel',
  (event) => {
    const row = below(event, 'x')
    if (!row || event.deltaX || event.ctrlKey || below(event, 'y')) return
    event.preventDefault()
    row.scrollLeft += event.deltaY
  },
  { passive: false },
)

/** A mouse drags it, as a finger does. */
addEventListener('pointerdown', (down) => {
  const row = down.pointerType === 'mouse' && down.button === 0 ? below(down, 'x') : undefined
  if (!row) return
  const start = row.scrollLeft
  const end = new AbortController()
  const { signal } = end
  let isDrag = false

  const move = ({ clientX }: PointerEvent) => {
    isDrag ||= Math.abs(clientX - down.clientX) > DRAG
    if (isDrag) row.scrollLeft = start + down.clientX - clientX
  }
  addEventListener('pointermove', move, { signal })
  addEventListener('selectstart', (event) => event.preventDefault(), { signal })
  addEventListener(
    'pointerup',
    () => {
      end.abort()
      if (!isDrag) return
      // What the mouse lets go of hasn't been chosen. The click follows at once, if there is one.
      const ignore = (event: Event) => event.stopPropagation()
      addEventListener('click', ignore, { capture: true, once: true })
      setTimeout(() => removeEventListener('click', ignore, { capture: true }))
    },
    { signal },
  )
})
