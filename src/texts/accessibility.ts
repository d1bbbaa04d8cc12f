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
  'accessibility.unread': ['Unread', 'Belum dibaca'],
  'accessibility.previous_month': ['Previous month', 'Bulan sebelumnya'],
  'accessibility.next_month': ['Next month', 'Bulan seterusnya'],
  'accessibility.day_off': ['Day off', 'Hari tidak bekerja'],
  'accessibility.day_applied': ['Already applied for', 'Telah dimohon'],
} as const
