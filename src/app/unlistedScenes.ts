/** A phone opens only scenes that have a key of their own. */
export const unlistedScenes = {}
