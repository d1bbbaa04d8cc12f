/**
 * Stays silent, as a browser's screen reader says these by itself.
 */
export function announceOnPhone(): void {}
