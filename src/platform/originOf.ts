/**
 * The origin of an address, such as "https://pages.example"; "null", as browsers write it, where the address belongs to
 * no site.
 */
export function originOf(address: string): string {
  try {
    return new URL(address).origin
  } catch {
    return 'null'
  }
}
