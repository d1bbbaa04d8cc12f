/*
 * Lets the browser edit the content of an element and reports its HTML after each input. React
 * never renders that content, so typing isn't overwritten by a new render.
 */
import { useEffect, useRef } from 'react'

import type { RichTextInputProps } from './RichTextInput'

const RULES = `
  .rich-text { min-height: 136px; max-height: 226px; overflow: auto; padding: 12px; border: 1px solid #d8d8d8;
    border-radius: 4px; font: 14px/20px Roboto, sans-serif; color: #2b2b2b; overflow-wrap: anywhere }
  .rich-text:focus { border-color: #ff9d00; outline: none }
  .rich-text:empty::before { content: attr(data-placeholder); color: #707070 }
  .rich-text img { max-width: 100% }`

/** A browser edits formatted text by itself. */
export function RichTextInput({ label, placeholder, initialHtml, onChange }: RichTextInputProps) {
  const field = useRef<HTMLDivElement>(null)
  // Keeps the first value; a later `initialHtml` is ignored.
  const first = useRef(initialHtml)
  // Written once after mounting: writing again would replace what the user typed and lose the
  // caret.
  useEffect(() => {
    if (field.current) field.current.innerHTML = first.current
  }, [])
  return (
    <>
      <style>{RULES}</style>
      <div
        ref={field}
        className="rich-text"
        role="textbox"
        aria-multiline
        aria-label={label}
        data-placeholder={placeholder}
        contentEditable
        onInput={({ currentTarget }) => onChange(currentTarget.innerHTML)}
      />
    </>
  )
}
