type Kind = 'request' | 'success' | 'fail'

/** The store action that announces a call of the given operation, or how the server answered it. */
export function getActionType(operation: string, kind: Kind): string {
  return kind === 'request' ? `REQUEST_${operation}` : `RESPONSE_${operation}_${kind.toUpperCase()}`
}
