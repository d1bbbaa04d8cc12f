/**
 * Words the check-ins that people answer. Two texts have gaps that the caller fills by name: with
 * `amount` 12 the first reads "Asking 12 people", and `date` goes into the other just as the
 * caller has formatted it. Both languages must keep the same names in the braces.
 */
export const checkin = {
  'checkin.available': ['Available check-ins', 'Daftar masuk yang tersedia'],
  'checkin.checkin_button': ['Check In', 'Daftar Masuk'],
  'checkin.empty_checkin': ['Nothing is here yet.', 'Belum ada apa-apa di sini.'],
  'checkin.add_your_answer': ['Add your answer', 'Tambah jawapan anda'],
  'checkin.asking_people': ['Asking {{amount}} people', 'Bertanya kepada {{amount}} orang'],
  'checkin.entry_for': ['Entry for {{date}}', 'Kemasukan untuk {{date}}'],
  'checkin.radio_helper': ['Choose one only', 'Pilih satu sahaja'],
  'checkin.paragraph_placeholder': ['Write your answer here...', 'Tulis jawapan anda di sini...'],
  'checkin.post_button': ['Post', 'Hantar'],
  'checkin.submit_success': ['Check-in has been submitted successfully.', 'Daftar masuk telah berjaya dihantar.'],
  'checkin.failed_validation': [
    'Please fill up all the question before submitting',
    'Sila jawab semua soalan sebelum menghantar',
  ],
} as const
