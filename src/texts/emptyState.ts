/**
 * Says that a list of requests has nothing to show yet.
 */
export const emptyState = {
  'empty_state.requests': ['Nothing is here yet', 'Belum ada apa-apa di sini'],
} as const
