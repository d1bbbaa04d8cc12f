/** "Aina (E17)", as far as the server tells. */
export const withDetail = (text = '', detail = ''): string => [text, detail && `(${detail})`].filter(Boolean).join(' ')
