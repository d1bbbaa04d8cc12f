/** The first occurrence of each "{{name}}" is replaced by the value of that name, exactly as it is given. */
export function stringFormat(text: string, values?: object): string {
  return Object.entries(values ?? {}).reduce(
    (filled, [name, value]) => filled.replace(`{{${name}}}`, () => String(value)),
    text,
  )
}

/** Keeps ASCII letters, digits and "_". */
export function alphanumericOnly(text: string): string {
  return text.replace(/[^A-Za-z0-9_]/g, '')
}
