/**
 * Words the sales kits and the form that a customer fills in. The disclaimer ends with a space in
 * both languages, because the title of the privacy notice can then follow it directly; trimming it
 * would join two words. 'saleskit.may_have_arrived' is for sending without a clear answer and
 * warns that a second try may arrive twice.
 */
export const saleskit = {
  'saleskit.disclaimer': ['By clicking submit, I agree to ', 'Dengan menekan hantar, saya bersetuju dengan '],
  'saleskit.korvanePrivacyNotice': ['Korvane’s Privacy Notice', 'Notis Privasi Korvane'],
  'saleskit.form_sent': ['Your form has been sent!', 'Borang anda telah dihantar!'],
  'saleskit.may_have_arrived': [
    'Your form may have arrived all the same. If you send it again, the company may receive it twice.',
    'Borang anda mungkin telah diterima. Jika anda menghantarnya semula, syarikat mungkin menerimanya dua kali.',
  ],
  'saleskit.form_send_alert': ['Send the form?', 'Hantar borang?'],
  'saleskit.enter_data_label': ['Enter your {{data}}', 'Masukkan {{data}}'],
  'saleskit.sign_up_form': ['Sign Up Form', 'Borang Pendaftaran'],
  'saleskit.discard_changes_alert': [
    'Your changes will be discarded. Are you sure?',
    'Penukaran anda akan Dibuang. Adakah anda pasti?',
  ],
  'saleskit.close_alert': ['Are you sure you want to close the form?', 'Adakah anda pasti mahu menutup borang ini?'],
  'saleskit.attachment_link': ['Attachment Link', 'Pautan Lampiran'],
  'saleskit.share_all': ['Share All', 'Kongsi Semua'],
  'saleskit.search_sales_kit': ['Search for a sales kit', 'Cari Sales Kit'],
  'saleskit.sales_kit': ['Sales Kit', 'Sales Kit'],
} as const
