/*
 * Builds the staff of two employers in memory from tables of names and posts. `createPeople` has
 * `staff` turn each row into a person, joins both lists and then links the assistants, which needs
 * everybody to exist. Ids follow from the place of a row, and phone numbers, birthdays and most
 * joining dates follow from the ids, so a row that is inserted or moved changes these details for
 * everyone after it in the same table. The persons are shared, changeable objects that refer to
 * each other directly.
 */
import dayjs from 'dayjs'

import type { SectionName } from './areas/profile/settings'
import { now } from './clock'
import type { Employer } from './employers'

/**
 * Starts with nothing but its id when `deviceOf` adds it, so code that reads the other fields must
 * expect them to be missing.
 */
export interface Device {
  /** What the device calls itself in the header of every call. */
  id: string
  model?: string
  /**
   * The token under which a browser listens for its push messages.
   */
  pushToken?: string
  /** Checks the signatures of a sign-in with biometrics. */
  publicKey?: string
}

/**
 * One object stands for a person throughout. Managers and assistants are references to it, and the
 * approvals of requests compare people by identity, so change its fields instead of replacing it
 * with a copy.
 */
export interface Person {
  /**
   * Unique across both employers, because their ids start at 1 and at 101.
   */
  id: number
  /** The identifier of the employment record: the one by which most calls name somebody. */
  employmentId: number
  /**
   * The employer's code and then the id, filled up to four digits: id 17 ends in "0017".
   */
  employeeNumber: string
  /**
   * Also the key by which the tables name managers. The e-mail address and the path of the picture
   * are made from it, so a new user name changes those too.
   */
  username: string
  email: string
  /** What the person's outside accounts are known by. */
  microsoftId: string
  name: string
  preferredName: string
  /**
   * Decides at creation whether there is a phone number: titles that end in "Operator" get none.
   */
  title: string
  /**
   * Comes from the key of the table and decides which working week the person gets.
   */
  department: string
  /** Some people of the plant have none. */
  phone?: string
  picture?: string
  employer: Employer
  /**
   * Missing for whoever leads a company. Approval of requests climbs this chain.
   */
  manager?: Person
  /** May act for this person at any time. */
  assistant?: Person
  /** "YYYY-MM-DD" */
  birthday: string
  /** The first day at work, which may lie ahead. */
  joined: string
  /** How much of each day is worked, Sunday first. */
  workingWeek: number[]
  password: string
  passwordExpired: boolean
  /** The one token that counts. A new sign-in replaces it. */
  token?: string
  /** The code with which a newcomer sets the first password. */
  invitation?: string
  /**
   * Empty at first. `deviceOf` adds to it, and a device id counts only within this list.
   */
  devices: Device[]
  /** The kinds of e-mail that were switched off. */
  unwantedEmails: number[]
  /** The sections of the profile in which the person has saved something. */
  savedSections: Set<SectionName>
  /** The boxes that are ticked in all checklists. */
  tickedItems: Set<number>
  /** Agreed that the partner who pays wages early may have the personal data. */
  sharesDataForEwa: boolean
}

/** The password of everybody in this made-up company. */
export const PASSWORD = 'Tavlo#2024'

/** Whom the developers of the application sign in as. */
export const accounts = [
  { username: 'aina', about: 'an employee' },
  { username: 'farid', about: 'a manager with direct reports' },
  { username: 'mei', about: 'a personal assistant' },
  { username: 'kumar', about: 'an out-of-office delegate' },
  { username: 'lina', about: 'an employee of a company with its own branding' },
  { username: 'hafiz', about: 'an employee whose password has expired' },
]

/**
 * A user name in this list gets a picture path, so it needs a file "person-<username>.png" in the
 * pictures folder, from which the route is made.
 */
const PICTURED = 'aina farid grace gurmit hafiz joshua kumar lina mei norma priya rahim'.split(' ')

/**
 * Shared by everybody who works these days, as is the week below. To change the week of one
 * person, give that person a new array, since a change in place would reach all the others.
 */
const OFFICE_WEEK = [0, 1, 1, 1, 1, 1, 0]
/**
 * Adds half a Saturday, which makes 5.5 days instead of 5.
 */
const SHIFT_WEEK = [0, 1, 1, 1, 1, 1, 0.5]
/**
 * Compared with the exact department name, so a renamed department falls back to the office week.
 * The list serves both employers: the first two are departments of the one, the last two of the
 * other.
 */
const HALF_SATURDAYS = ['Production', 'Warehouse', 'Operations', 'Fleet']

/**
 * `manager` is a user name from an earlier row of the same table, not a displayed name. The row of
 * whoever leads the company leaves it out.
 */
type Row = [username: string, name: string, preferredName: string, title: string, manager?: string]

/**
 * Ids count through all departments in the order written, from 1: Management takes 1 to 3, Human
 * Resources 4 to 8 and Finance 9 to 15, so farid is 16 and aina 17. A row added at the very end
 * leaves the ids of the others alone. Managers may sit in another department, as long as it comes
 * earlier.
 */
const FOODS: Record<string, Row[]> = {
  Management: [
    ['rahim', "Dato' Rahim bin Osman", 'Rahim', 'Managing Director'],
    ['mei', 'Tan Mei Ling', 'Mei Ling', 'Executive Assistant', 'rahim'],
    ['shanti', 'Shanti a/p Muniandy', 'Shanti', 'Chief Operating Officer', 'rahim'],
  ],
  'Human Resources': [
    ['norma', 'Norma binti Ismail', 'Norma', 'Head of Human Resources', 'rahim'],
    ['jaspreet', 'Jaspreet Kaur a/p Harbans Singh', 'Jaspreet', 'Talent Manager', 'norma'],
    ['weijie', 'Lim Wei Jie', 'Wei Jie', 'Payroll Executive', 'norma'],
    ['azlina', 'Azlina binti Hashim', 'Azlina', 'HR Executive', 'jaspreet'],
    ['yusof', 'Yusof bin Daud', 'Yusof', 'HR Trainee', 'jaspreet'],
  ],
  Finance: [
    ['grace', 'Grace Wong Siew Ling', 'Grace', 'Head of Finance', 'rahim'],
    ['kumar', 'Suresh Kumar a/l Maniam', 'Kumar', 'Finance Manager', 'grace'],
    ['liyana', 'Liyana binti Abdul Aziz', 'Liyana', 'Accountant', 'kumar'],
    ['kokleong', 'Chan Kok Leong', 'Kok Leong', 'Accountant', 'kumar'],
    ['theresa', 'Theresa Fernandez', 'Theresa', 'Accounts Payable Executive', 'kumar'],
    ['syafiq', 'Muhammad Syafiq bin Kamal', 'Syafiq', 'Tax Executive', 'grace'],
    ['vimala', 'Vimala a/p Subramaniam', 'Vimala', 'Internal Auditor', 'grace'],
  ],
  Marketing: [
    ['farid', 'Ahmad Farid bin Yunus', 'Farid', 'Head of Marketing', 'rahim'],
    ['aina', 'Nur Aina binti Rahman', 'Aina', 'Marketing Executive', 'farid'],
    ['joshua', 'Joshua Lee Jun Hao', 'Joshua', 'Brand Manager', 'farid'],
    ['priya', 'Priya a/p Ganesan', 'Priya', 'Digital Marketing Executive', 'farid'],
    ['haziq', 'Haziq bin Roslan', 'Haziq', 'Content Writer', 'farid'],
    ['xinyi', 'Ng Xin Yi', 'Xin Yi', 'Graphic Designer', 'farid'],
    ['melissa', "Melissa D'Souza", 'Melissa', 'Events Executive', 'farid'],
    ['danial', 'Danial Haikal bin Mazlan', 'Danial', 'Videographer', 'joshua'],
  ],
  Sales: [
    ['gurmit', 'Gurmit Singh a/l Balwant Singh', 'Gurmit', 'Head of Sales', 'shanti'],
    ['hafiz', 'Hafiz bin Zainal', 'Hafiz', 'Sales Executive', 'gurmit'],
    ['sookfun', 'Yap Sook Fun', 'Sook Fun', 'Key Account Manager', 'gurmit'],
    ['ramesh', 'Ramesh a/l Veerasamy', 'Ramesh', 'Area Sales Manager, North', 'gurmit'],
    ['zulaikha', 'Siti Zulaikha binti Othman', 'Zulaikha', 'Area Sales Manager, South', 'gurmit'],
    ['brandon', 'Brandon Goh Zhi Yang', 'Brandon', 'Sales Executive', 'sookfun'],
    ['nadia', 'Nadia binti Che Mat', 'Nadia', 'Sales Executive', 'zulaikha'],
    ['dinesh', 'Dinesh a/l Arumugam', 'Dinesh', 'Sales Executive', 'ramesh'],
    ['evelyn', 'Evelyn Chew Hui Min', 'Evelyn', 'Sales Coordinator', 'gurmit'],
  ],
  Production: [
    ['halim', 'Abdul Halim bin Saad', 'Halim', 'Plant Manager', 'shanti'],
    ['chinwah', 'Foo Chin Wah', 'Chin Wah', 'Production Supervisor', 'halim'],
    ['selvi', 'Selvi a/p Krishnan', 'Selvi', 'Production Supervisor', 'halim'],
    ['amirul', 'Amirul Hakim bin Jamil', 'Amirul', 'Line Leader', 'chinwah'],
    ['rosnah', 'Rosnah binti Mamat', 'Rosnah', 'Machine Operator', 'chinwah'],
    ['bijay', 'Bijay Tamang', 'Bijay', 'Machine Operator', 'chinwah'],
    ['mohan', 'Mohan a/l Perumal', 'Mohan', 'Maintenance Technician', 'halim'],
    ['faridah', 'Faridah binti Sulong', 'Faridah', 'Packing Operator', 'selvi'],
    ['sanjay', 'Sanjay Gurung', 'Sanjay', 'Packing Operator', 'selvi'],
    ['awang', 'Awang bin Ludin', 'Awang', 'Boiler Operator', 'halim'],
  ],
  Quality: [
    ['suhana', 'Suhana binti Bakar', 'Suhana', 'Quality Manager', 'shanti'],
    ['pohling', 'Teoh Poh Ling', 'Poh Ling', 'Food Technologist', 'suhana'],
    ['kavitha', 'Kavitha a/p Rajendran', 'Kavitha', 'Laboratory Analyst', 'suhana'],
    ['hakimi', 'Hakimi bin Shukri', 'Hakimi', 'Halal Compliance Executive', 'suhana'],
  ],
  Warehouse: [
    ['nathan', 'Nathan a/l Joseph', 'Nathan', 'Warehouse Manager', 'shanti'],
    ['mazni', 'Mazni binti Yahya', 'Mazni', 'Inventory Executive', 'nathan'],
    ['kimhock', 'Ong Kim Hock', 'Kim Hock', 'Storekeeper', 'nathan'],
    ['bahari', 'Bahari bin Long', 'Bahari', 'Forklift Driver', 'nathan'],
    ['rajan', 'Rajan a/l Muthu', 'Rajan', 'Lorry Driver', 'nathan'],
    ['izwan', 'Izwan bin Tahir', 'Izwan', 'Warehouse Assistant', 'mazni'],
  ],
  'Information Technology': [
    ['chengwei', 'Low Cheng Wei', 'Cheng Wei', 'IT Manager', 'grace'],
    ['fatin', 'Fatin Nabila binti Idris', 'Fatin', 'Systems Analyst', 'chengwei'],
    ['arvind', 'Arvind a/l Nair', 'Arvind', 'Software Engineer', 'chengwei'],
    ['hannah', 'Hannah Sim Li Wen', 'Hannah', 'Software Engineer', 'chengwei'],
    ['luqman', 'Luqman bin Harun', 'Luqman', 'IT Support Executive', 'fatin'],
  ],
  'Customer Care': [
    ['salmah', 'Salmah binti Kassim', 'Salmah', 'Customer Care Manager', 'shanti'],
    ['yeeling', 'Khoo Yee Ling', 'Yee Ling', 'Customer Care Executive', 'salmah'],
    ['puvan', 'Puvaneswaran a/l Siva', 'Puvan', 'Customer Care Executive', 'salmah'],
    ['ikmal', 'Ikmal bin Rashid', 'Ikmal', 'Customer Care Executive', 'salmah'],
    ['aishah', 'Aishah binti Mohd Noor', 'Aishah', 'Customer Care Executive', 'salmah'],
  ],
  Facilities: [
    ['ganesh', 'Ganesh a/l Ramasamy', 'Ganesh', 'Facilities Manager', 'shanti'],
    ['rubiah', 'Rubiah binti Kadir', 'Rubiah', 'Receptionist', 'ganesh'],
    ['kahhoe', 'Lau Kah Hoe', 'Kah Hoe', 'Lift Operator', 'ganesh'],
  ],
}

/**
 * Numbered from 101, so lina, in the fifth row, is 105. Managers are looked up among these rows
 * alone; a user name from the other company would not be found.
 */
const LOGISTICS: Record<string, Row[]> = {
  Management: [
    ['rosalind', 'Rosalind anak Jawan', 'Rosalind', 'General Manager'],
    ['henry', 'Henry Kong Teck Soon', 'Henry', 'Finance Manager', 'rosalind'],
    ['dayang', 'Dayang Nurul binti Awang Bujang', 'Dayang', 'HR Executive', 'rosalind'],
  ],
  Operations: [
    ['empiang', 'Edward Empiang anak Ranggau', 'Edward', 'Operations Manager', 'rosalind'],
    ['lina', 'Lina anak Jimbun', 'Lina', 'Freight Coordinator', 'empiang'],
    ['jude', 'Jude Majalap', 'Jude', 'Customs Executive', 'empiang'],
    ['siewhoon', 'Voon Siew Hoon', 'Siew Hoon', 'Freight Coordinator', 'empiang'],
    ['abdulkarim', 'Abdul Karim bin Sahari', 'Karim', 'Port Clerk', 'jude'],
    ['maria', 'Maria Gontian', 'Maria', 'Documentation Clerk', 'jude'],
  ],
  Fleet: [
    ['jefri', 'Jefri bin Ajis', 'Jefri', 'Fleet Supervisor', 'empiang'],
    ['saging', 'Saging anak Nyipa', 'Saging', 'Lorry Driver', 'jefri'],
    ['bonaventure', 'Bonaventure Lojiwin', 'Bona', 'Lorry Driver', 'jefri'],
    ['thomas', 'Thomas Ngau Lian', 'Thomas', 'Mechanic', 'jefri'],
  ],
}

/** Spread over 33 years, and over the whole of each. */
const birthday = (id: number) =>
  dayjs('1968-01-01')
    .add((id * 4019) % 12000, 'days')
    .format('YYYY-MM-DD')

/** Counted from the present, so that the same people have always been here for as long. */
const joined = (id: number) =>
  now()
    .subtract(30 + ((id * 397) % 6000), 'days')
    .format('YYYY-MM-DD')

/**
 * Takes the first three digits of one product and the last four of another, so that neighbours
 * differ visibly. Id 17 gives 3248157 and 1629, hence "324 1629".
 */
const phone = (id: number) => `+60 12-${String(2000000 + id * 73421).slice(0, 3)} ${String(1000 + id * 37).slice(-4)}`

/** Managers are listed before those who report to them. */
function staff(employer: Employer, departments: Record<string, Row[]>, firstId: number): Person[] {
  // Also serves as the list in which managers are looked up, so it holds just the rows handled so
  // far.
  const people: Person[] = []
  for (const [department, members] of Object.entries(departments)) {
    for (const [username, name, preferredName, title, manager] of members) {
      // The length is taken before the push and runs on across departments: with a first id of 1
      // and 16 people in the list, the next is 17.
      const id = firstId + people.length
      // A manager who is not yet in the list, or whose user name is misspelt, is left undefined
      // without an error, and `startApproval` would then approve that person's requests at once.
      // The sets and lists are made anew for each person, so one person's changes stay apart from
      // another's. Single user names depart from the pattern: yusof starts ten days ahead and
      // holds an invitation, hafiz has an expired password, and mei has agreed to share data.
      people.push({
        id,
        employmentId: 5000 + id,
        employeeNumber: `${employer.code}${String(id).padStart(4, '0')}`,
        username,
        email: `${username}@${employer.domain}`,
        microsoftId: `6f1c0d52-3b7e-4a90-8c55-${String(id).padStart(12, '0')}`,
        name,
        preferredName,
        title,
        department,
        phone: title.endsWith('Operator') ? undefined : phone(id),
        picture: PICTURED.includes(username) ? `/pages/pictures/person-${username}.png` : undefined,
        employer,
        manager: people.find((person) => person.username === manager),
        birthday: birthday(id),
        joined: username === 'yusof' ? now().add(10, 'days').format('YYYY-MM-DD') : joined(id),
        workingWeek: HALF_SATURDAYS.includes(department) ? SHIFT_WEEK : OFFICE_WEEK,
        password: PASSWORD,
        passwordExpired: username === 'hafiz',
        invitation: username === 'yusof' ? 'SELAMAT' : undefined,
        devices: [],
        unwantedEmails: [],
        savedSections: new Set(['personal_info', 'identification_info', 'personal_contact']),
        tickedItems: new Set([31, 32]),
        sharesDataForEwa: username === 'mei',
      })
    }
  }
  return people
}

/** Somebody who must exist, by user name. */
export function personNamed(people: Person[], username: string): Person {
  const person = people.find((one) => one.username === username)
  // Fails at once rather than hand on undefined, so a user name that was changed in the tables but
  // not in `createPeople` shows as soon as the people are built.
  if (!person) throw new Error(`Nobody is called ${username}`)
  return person
}

/**
 * Each call builds new persons, so what was changed on those of an earlier call is not carried
 * over.
 */
export function createPeople({ foods, logistics }: Record<'foods' | 'logistics', Employer>): Person[] {
  // The first table fills the ids 1 to 65. It can grow to 100 rows before its ids meet those of
  // the second.
  const people = [...staff(foods, FOODS, 1), ...staff(logistics, LOGISTICS, 101)]
  // Done after both lists are complete, because an assistant may be listed after the person
  // served, as mei is after rahim. Both managers refer to the same assistant object.
  for (const manager of ['rahim', 'farid']) personNamed(people, manager).assistant = personNamed(people, 'mei')
  return people
}

/** A device is known from the first call that needs it. */
export function deviceOf(person: Person, id: string): Device {
  // Looks at this person's devices alone, so a phone that two people use has a separate entry,
  // with its own tokens and keys, for each of them.
  const known = person.devices.find((device) => device.id === id)
  if (known) return known
  const device = { id }
  // The list keeps the very object that is returned, so whatever the caller sets on it is found
  // again at the next call.
  person.devices.push(device)
  return device
}
