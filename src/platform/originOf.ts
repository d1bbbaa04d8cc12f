/** Such as "https://pages.example"; "null", as browsers write it, for an address that belongs to no site. */
export function originOf(address: string): string {
  try {
    return new URL(address).origin
  } catch {
    return 'null'
  }
}
