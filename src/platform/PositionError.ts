/** Why there is no position; the codes are those of web pages. */
export class PositionError extends Error {
  static readonly REFUSED = 1
  static readonly TOO_LATE = 3

  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message)
  }
}
