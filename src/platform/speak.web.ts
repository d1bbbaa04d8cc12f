/**
 * In a browser a call does nothing, and nothing is spoken.
 */
export function speak(): void {}
