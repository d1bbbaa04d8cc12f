let present = {}

/** For the logout: whatever was under way belongs to nobody any more. */
export const endSession = () => void (present = {})

/** Remembers the present session. The function that comes back says whether it still goes on. */
export function rememberSession(): () => boolean {
  const own = present
  return () => own === present
}
