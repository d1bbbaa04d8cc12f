/**
 * On the web nothing is spoken: this hook is empty.
 */
export function useSpoken(): void {}
