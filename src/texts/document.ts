/**
 * Words the list of documents, the prompt for a protected one and the steps of signing. Some keys
 * have three parts, yet the table is flat: for 'document.view_document.read' the translator takes
 * 'document' to find the table and then looks up the whole key in it. A shortened key such as
 * 'read' would find nothing.
 */
export const document = {
  'document.sign_off_document': ['Compliance Sign-Off Documents', 'Dokumen Pengesahan Pematuhan'],
  'document.document_manager': ['Documents', 'Dokumen'],
  'document.document_list': ['Document List', 'Senarai Dokumen'],
  'document.signed_on': ['Signed on', 'Ditandatangani pada'],
  'document.search_placeholder': ['Search document', 'Cari dokumen'],
  'document.statutory.title': ['This document is password protected.', 'Dokumen ini dilindungi Kata Laluan.'],
  'document.statutory.placeholder': ['Enter Password', 'Masukkan Kata Laluan'],
  'document.no_copy': [
    "This document can't be shown on your phone. Please ask your company for a copy.",
    'Dokumen ini tidak dapat dipaparkan pada telefon anda. Sila minta salinan daripada syarikat anda.',
  ],
  'document.view_document.read': ['I have read the document', 'Saya telah membaca dokumen ini'],
  'document.view_document.document_signed': ['Document Signed', 'Dokumen Telah Ditandatangani'],
  'document.view_document.sign_document': ['Sign Document', 'Tandatangani Dokumen'],
  'document.view_document.sign_document_alert': ['Sign this document?', 'Tandatangani dokumen ini?'],
} as const
