/** Names that only a screen reader says, for controls that show a picture. */
export const accessibility = {
  'accessibility.back': ['Back', 'Kembali'],
  'accessibility.menu': ['Menu', 'Menu'],
  'accessibility.options': ['Options', 'Pilihan'],
  'accessibility.retry': ['Try again', 'Cuba lagi'],
  'accessibility.refresh': ['Refresh', 'Muat semula'],
  'accessibility.loading': ['Loading', 'Memuatkan'],
  'accessibility.show_password': ['Show password', 'Tunjukkan kata laluan'],
  'accessibility.hide_password': ['Hide password', 'Sembunyikan kata laluan'],
  'accessibility.clear': ['Clear', 'Kosongkan'],
  'accessibility.delete': ['Delete', 'Padam'],
  'accessibility.remove': ['Remove {{name}}', 'Buang {{name}}'],
} as const
