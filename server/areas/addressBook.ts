import { today } from '../clock'
import type { Person } from '../people'
import { ok, pageOf, type Routes } from '../routes'

const entry = (person: Person) => ({
  id: person.id,
  employment_info_id: person.employmentId,
  name: person.name,
  functional_title: person.title,
  organisation: person.department,
  employee_number: person.employeeNumber,
  profile_picture: person.picture ?? null,
  // Newcomers get theirs on the first day.
  work_contact:
    person.joined > today()
      ? undefined
      : { contact_number: person.phone ?? null, email: person.email, address: person.employer.address },
  reporting: person.manager && { manager: person.manager.name, organisation: person.manager.department },
})

export const addressBook: Routes = {
  'GET v1/address-book/address-lists': ({ company, person, query }) => {
    const search = query.get('search')?.toLowerCase()
    const colleagues = company.people
      .filter(({ employer, name }) => employer === person.employer && name.toLowerCase().includes(search ?? ''))
      .sort((one, other) => one.name.localeCompare(other.name))
    const { rows, paging } = pageOf(colleagues, query)
    return ok(rows.map(entry), paging)
  },
}
