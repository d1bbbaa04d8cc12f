/** A page has no splash. */
export function hideSplash(): void {}
