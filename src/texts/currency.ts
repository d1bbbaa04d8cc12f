/**
 * Gives the sign of the ringgit, alike in both languages.
 */
export const currency = {
  'currency.rm': ['RM', 'RM'],
} as const
