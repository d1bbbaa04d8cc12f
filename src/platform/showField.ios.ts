import { Keyboard, type ScrollView, TextInput } from 'react-native'

/** Milliseconds in which the screen makes room for the keyboard. */
const SHRINKING = 100
/** Points that stay free below the field. */
const MARGIN = 12

const canScroll = (element: object): element is Pick<ScrollView, 'scrollTo'> => 'scrollTo' in element

/** Scrolls to the field that has the focus, where it lies below the end of what is left of its form. */
function showField(): void {
  const field = TextInput.State.currentlyFocusedInput()
  let form = field?.parentElement
  while (form && !canScroll(form)) form = form.parentElement
  if (!form) return
  const hidden = field.getBoundingClientRect().bottom + MARGIN - form.getBoundingClientRect().bottom
  if (hidden > 0) form.scrollTo({ y: form.scrollTop + hidden })
}

Keyboard.addListener('keyboardDidShow', () => setTimeout(showField, SHRINKING))
