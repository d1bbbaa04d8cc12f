const KINDS = [/[A-Z]/, /[a-z]/, /[0-9]/, /[#?!@$%^&*_-]/]

/** What a new password lacks; the first fault counts. */
export function passwordFault(password: string, retyped: string): 'min_length' | 'alphanumeric' | 'not_match' | null {
  if (password.length < 8) return 'min_length'
  if (!KINDS.every((kind) => kind.test(password))) return 'alphanumeric'
  return password === retyped ? null : 'not_match'
}
