/** A page can't touch what other sites keep in the browser. */
export function forgetPages(): void {}
