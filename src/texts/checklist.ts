/**
 * Words the checklist: the question before changes are sent, the outcome, and the warning before
 * unsaved changes are lost.
 */
export const checklist = {
  'checklist.checklist_title': ['Checklist', 'Senarai Semak'],
  'checklist.update_fail': ['Fail to update', 'Gagal dikemas kini'],
  'checklist.update_success': ['Update Success!', 'Kemas kini berjaya!'],
  'checklist.submit_changes': ['Submit changes?', 'Hantar perubahan?'],
  'checklist.changes_discard_alert': [
    'Your changes have not been saved. Are you sure?',
    'Perubahan anda belum disimpan. Adakah anda pasti?',
  ],
} as const
