/** Words joined by single dots, or anything in quotes. */
const LOCAL_PART = /^(?:[^\s<>()[\]\\.,;:@"]+(?:\.[^\s<>()[\]\\.,;:@"]+)*|".+")$/
/** Labels with a dot after each and letters at the end, or four groups of digits in brackets. */
const DOMAIN = /^(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[A-Za-z\d-]+\.)+[A-Za-z]{2,})$/

export function validateEmail(text = ''): boolean {
  const at = text.lastIndexOf('@')
  return at > 0 && LOCAL_PART.test(text.slice(0, at)) && DOMAIN.test(text.slice(at + 1))
}

/** Letters, also accented ones, with slashes, hyphens and the marks of names such as "D'Silva"; dots and blanks between. */
export const validateName = (text = ''): boolean =>
  /^[A-Za-z\u00C0-\u02AB/'´`-][A-Za-z\u00C0-\u02AB/'´`\-.\s]*$/.test(text)

/** An amount with at most two decimals. */
export const validatePrice = (text = ''): boolean => /^\d+(?:\.\d{1,2})?$/.test(text)
