/*
 * Wraps ready HTML in a complete page with a shared style. Callers that build content from outside
 * text pass it through `escape` first, as the page inserts content unchanged.
 */
import { Reply } from '../routes'

/**
 * Turns the characters that have a meaning in HTML text and quoted attributes into numeric
 * references: "<" becomes "&#60;". A single pass handles them all, so the "&" of a new reference
 * is not replaced again. Other values become text first.
 */
export const escape = (text: unknown) =>
  String(text).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`)

const STYLE = `
  body { margin: 0 auto; max-width: 960px; padding: 16px; font: 16px/1.5 system-ui, sans-serif; color: #333 }
  h1 { font-size: 24px; line-height: 1.25 } h2 { font-size: 18px; margin: 32px 0 8px }
  a { color: #b35c00 } code, pre { font-size: 13px; overflow-wrap: anywhere; white-space: pre-wrap }
  table { border-collapse: collapse; width: 100% } td, th { border-bottom: 1px solid #ddd; padding: 6px; text-align: left }
  form { display: flex; flex-wrap: wrap; gap: 8px; align-items: end; margin-bottom: 16px } label { display: grid; max-width: 100%; font-size: 14px }
  input, select, textarea, button { font: inherit; padding: 8px; box-sizing: border-box; max-width: 100% }
  textarea { min-height: 120px } button { background: #ff9d00; border: 0; border-radius: 6px; font-weight: 600 }
`

/** A small web page. The title is escaped, `content` is HTML. */
export const page = (title: string, content: string) =>
  new Reply(
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title>
<style>${STYLE}</style>
<h1>${escape(title)}</h1>
${content}
</html>`,
    { 'Content-Type': 'text/html; charset=utf-8' },
  )
