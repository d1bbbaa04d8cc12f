import { useDeferredValue, useEffect, useState } from 'react'

import { catchSecondTap } from '../platform/taps'

interface Options {
  placeholder?: string
  onOpen?: () => void
  onCancel?: () => void
}

/**
 * A search that opens from a screen's header and takes its place; the phone's back button closes it. The `ScreenLayout`
 * that it is given to draws both.
 */
export function useHeaderSearch({ placeholder, onOpen, onCancel }: Options = {}) {
  /** Nothing while the search is closed. */
  const [text, setText] = useState<string>()
  const isOpen = text !== undefined
  // The field follows the typing at once, a long list when there is time.
  const key = useDeferredValue(text ?? '')
    .trim()
    .toUpperCase()

  useEffect(catchSecondTap, [isOpen])

  function cancel() {
    onCancel?.()
    setText(undefined)
  }

  return {
    isOpen,
    text: text ?? '',
    placeholder,
    setText,
    /** Whether a title is to be shown: it holds what was typed, or nothing was. */
    finds: (title: string) => title.toUpperCase().includes(key),
    open() {
      onOpen?.()
      setText('')
    },
    cancel,
    /** Closes it without a word, where the user has found what they were looking for. */
    close: () => setText(undefined),
  }
}

export type HeaderSearch = ReturnType<typeof useHeaderSearch>
