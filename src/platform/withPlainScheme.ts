/** An address with its scheme in small letters. Some code doesn't know "HTTPS://pages.example" for the same. */
export const withPlainScheme = (address: string): string =>
  address.replace(/^[^/:]+:/, (scheme) => scheme.toLowerCase())
