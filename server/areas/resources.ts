/*
 * Lists the tools and links that a company offers its employees. The one route builds the list
 * anew at each call from the employer of whoever asks. Only the e-mail addresses of the contacts
 * depend on that employer, through its domain.
 */
import type { Employer } from '../employers'
import { ok, type Routes } from '../routes'

/**
 * A detail that a contact lacks is null, not left out, so each contact has the same four keys.
 */
interface Contact {
  title: string
  link: string | null
  email: string | null
  contact_number: string | null
}

/**
 * What the contact has of its own comes last and replaces the nulls. "Meeting Point" passes
 * nothing, and keeps all three.
 */
const contact = (title: string, own: Partial<Contact>): Contact => ({
  title,
  link: null,
  email: null,
  contact_number: null,
  ...own,
})

const contactsOf = ({ domain }: Employer) => [
  contact('IT Support', { email: `it@${domain}`, contact_number: '+60 3-7956 2244' }),
  contact('Security', { contact_number: '+60 3-7956 2299' }),
  contact('Whistleblowing', { email: `integrity@${domain}` }),
  contact('Meeting Point', {}),
  contact('Safety Rules', { link: '/pages/orientation/safety' }),
]

interface Resource {
  name: string
  icon: string
  is_active: 0 | 1
  link: string | null
  app_store_link?: string
  play_store_link?: string
  content?: Contact[]
}

/**
 * Family Day goes out with the others although it is not active: the list is not filtered here,
 * and is_active tells the application.
 */
const resourcesOf = (employer: Employer): Resource[] => [
  {
    name: 'Medical Card',
    icon: '/pages/pictures/resource-medical-card.png',
    is_active: 1,
    link: '/pages/news/medical-card',
  },
  {
    name: 'Tavlo for Your Phone',
    icon: '/pages/pictures/logo.png',
    is_active: 1,
    link: '/pages/store/all',
    app_store_link: '/pages/store/ios',
    play_store_link: '/pages/store/android',
  },
  // The application knows this one by its name, and shows the contacts itself.
  {
    name: 'Directory',
    icon: '/pages/pictures/resource-directory.png',
    is_active: 1,
    link: null,
    content: contactsOf(employer),
  },
  { name: 'Family Day', icon: '/pages/pictures/family-day.png', is_active: 0, link: '/pages/news/family-day' },
]

export const resources: Routes = { 'GET v1/company/tools': ({ person }) => ok(resourcesOf(person.employer)) }
