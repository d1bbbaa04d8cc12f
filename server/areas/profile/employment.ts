/*
 * Works out the employment and pay parts of a profile from the `Person` and today's date; nothing
 * here is stored. Job group, grade and base pay all hang on the same look at the title, so a new
 * title can change all three.
 */
import dayjs from 'dayjs'

import { today, writeDay } from '../../clock'
import type { Person } from '../../people'

const PROBATION = 3

/** Such as "2 years 5 months". */
function timeSince(day: string): string {
  // A joining date still ahead would give a negative count, hence the floor of 0.
  const months = Math.max(0, dayjs(today()).diff(day, 'months'))
  return `${Math.floor(months / 12)} years ${months % 12} months`
}

const isManager = ({ title }: Person) => /Head|Manager|Director|Officer/.test(title)

/** Nobody changes this but Human Resources. */
export function employmentRecord(person: Person): object {
  // Somebody who joined on 2024-01-15 gets 2024-04-15, shown from that day on and null before.
  // Dates written this way compare correctly as text.
  const confirmed = dayjs(person.joined).add(PROBATION, 'months').format('YYYY-MM-DD')
  return {
    business_title: person.title,
    functional_title: person.title,
    employee_number: person.employeeNumber,
    job_group: isManager(person) ? 'Management' : 'Staff',
    job_grade: isManager(person) ? 'M2' : 'S3',
    contract_type: 'Permanent',
    time_type: 'Full time',
    shift_type: person.workingWeek[6] ? 'Shifts' : 'Office hours',
    location: person.employer.address,
    hire_date: person.joined,
    confirmation_date: confirmed <= today() ? writeDay(confirmed) : null,
    organization: person.department,
    manager: person.manager?.name ?? null,
    time_in_position: timeSince(person.joined),
    total_length_of_service: timeSince(person.joined),
    employee_tag: person.employer.code,
  }
}

/** The pay at first and the present one, which comes last. */
export function payRecords(person: Person): object[] {
  // The id adds between 0 and 2590: staff member 8 gets 2960 % 2600 = 360, so 3160 now and 2844 at
  // first.
  const salary = (isManager(person) ? 9000 : 2800) + ((person.id * 370) % 2600)
  return [salary * 0.9, salary].map((rate) => ({
    salary_rate: rate.toLocaleString('en', { minimumFractionDigits: 2 }),
    currency: 'MYR',
    pay_type: 'Monthly',
  }))
}
