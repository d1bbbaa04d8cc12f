/**
 * Holds the line for a wait, under the prefix `code_push`.
 */
export const codePush = {
  'code_push.push_alert': ['Good things take time...', 'Perkara yang baik memerlukan masa...'],
} as const
