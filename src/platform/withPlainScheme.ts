/** "HTTPS://pages.example" is as good as "https://pages.example", but not to everybody. */
export const withPlainScheme = (address: string): string =>
  address.replace(/^[^/:]+:/, (scheme) => scheme.toLowerCase())
