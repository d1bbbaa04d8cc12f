/** Earlier screens that only a browser can open: the `.web` file beside this one lists them. */
export const unlistedScenes = {}
