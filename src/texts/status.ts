/**
 * Words the status of a request that was taken back.
 */
export const status = {
  'status.withdrawn': ['Withdrawn', 'Ditarik Semula'],
} as const
