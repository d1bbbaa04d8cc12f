/**
 * Holds the wording of the directory of people as pairs, English before Malay, since the
 * translator picks by position. It has one text for a person without a phone number and another
 * for one without e-mail, so the two can be told apart on the screen.
 */
export const addressbook = {
  'addressbook.list_header': ['Directory', 'Direktori'],
  'addressbook.no_contact': ['No contact available', 'Tiada nombor telefon'],
  'addressbook.no_email': ['No email available', 'Tiada e-mel'],
  'addressbook.work_location': ['Work Location', 'Lokasi Kerja'],
  'addressbook.reporting_manager': ['Reporting Manager', 'Pengurus Atasan'],
  'addressbook.reporting_manager_organisation': ["Reporting Manager's Organisation", 'Organisasi Pengurus Atasan'],
  'addressbook.search': ['Search for people', 'Cari orang'],
  'addressbook.suggested_results': ['Suggested results', 'Cadangan hasil carian'],
  'addressbook.searching_results': ['Begin searching to see results...', 'Mulakan carian untuk melihat hasil...'],
  'addressbook.contacts_nav': ['Contacts', 'Kenalan'],
  'addressbook.favourite_nav': ['Favourites', 'Kegemaran'],
} as const
