/**
 * Words the spaces that people check in to and out of. The text for the capacity starts with a
 * space in both languages, so that it can follow a figure directly: 20 and ' Capacity' give "20
 * Capacity". The text after a check-out explains why the list may still lack the spaces for a
 * moment.
 */
export const space = {
  'space.title': ['Spaces', 'Ruang'],
  'space.details': ['Spaces Details', 'Butiran Ruang'],
  'space.available_space': ['Available Spaces', 'Ruang Tersedia'],
  'space.capacity': [' Capacity', ' Kapasiti'],
  'space.limited': ['Limited', 'Ada Had'],
  'space.unlimited': ['Unlimited', 'Tiada Had'],
  'space.check_ins': ['Check-Ins', 'Daftar Masuk'],
  'space.check_out': ['Check Out', 'Daftar Keluar'],
  'space.checked_in': ['Checked In', 'Telah Daftar Masuk'],
  'space.checked_out': [
    'You are checked out. It takes a moment until the spaces show here.',
    'Anda telah Daftar Keluar. Ruang akan dipaparkan di sini sebentar lagi.',
  ],
  'space.alert_full': [
    'Space has reached maximum capacity. Please try again later.',
    'Ruang telah mencapai kapasiti maksimum. Sila cuba sebentar lagi.',
  ],
  'space.invalid_qr': ['Invalid QR Code', 'Kod QR Tidak Sah'],
  'space.scan_again': ['Scan Again', 'Imbas Semula'],
  'space.back_to_list': ['Back To List', 'Kembali ke Senarai'],
  'space.confirm_checkout': ['Are you sure you want to check out?', 'Adakah anda pasti mahu daftar keluar?'],
} as const
