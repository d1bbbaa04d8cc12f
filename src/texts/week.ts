/**
 * Shortens the weekdays; the keys stay English in both languages.
 */
export const week = {
  'week.sun': ['Sun', 'Ahd'],
  'week.mon': ['Mon', 'Isn'],
  'week.tue': ['Tue', 'Sel'],
  'week.wed': ['Wed', 'Rab'],
  'week.thu': ['Thu', 'Kha'],
  'week.fri': ['Fri', 'Jum'],
  'week.sat': ['Sat', 'Sab'],
} as const
