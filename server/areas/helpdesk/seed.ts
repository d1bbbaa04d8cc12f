/*
 * Builds the sample cases of the helpdesk, all of them Aina's. The rows name people, subcategories
 * and types in words, which `createCases` looks up before it adds each case through `addCase`.
 * Rows and their comments are written oldest first, while the finished lists have the newest in
 * front.
 */
import { now, writeTime } from '../../clock'
import { type Person, personNamed } from '../../people'
import { fileRecord } from '../../uploads'
import { addCase, type Case } from './cases'
import { CASE_TYPES, CATEGORIES } from './categories'

/**
 * A case as it is written down here, with names in place of ids and an age in place of a date.
 */
interface Row {
  subCategory: string
  type: string
  daysAgo: number
  status: Case['status']
  location: string
  description: string
  files?: string[]
  /** The oldest first. */
  comments?: [username: string, message: string, ...files: string[]][]
}

/** The oldest first. The application's inbox speaks of that one. */
const AINA: Row[] = [
  {
    subCategory: 'Medical Card',
    type: 'Question',
    daysAgo: 12,
    status: 'In Review',
    location: 'Petaling Jaya, level 3',
    description: 'The clinic could not read my new card. Is it active yet?',
    files: ['/pages/pictures/medical-card.png', '/pages/files/medical-certificate.pdf'],
    comments: [
      ['azlina', 'Thank you for the picture.'],
      ['azlina', 'Did you have to pay? Then please send us the invoice.'],
      ['aina', '', '/pages/files/invoice.pdf'],
      ['azlina', 'Your card is active now. All clinics that take it: www.cempakaemas.tavlo.example/clinics'],
    ],
  },
  {
    subCategory: 'Fax Machine',
    type: 'Complaint',
    daysAgo: 9,
    status: 'Closed',
    location: 'Petaling Jaya, level 2',
    description: 'It rings all day.',
    comments: [['chengwei', 'We have given it away.']],
  },
  {
    subCategory: 'Access Card',
    type: 'Request',
    daysAgo: 6,
    status: 'Withdrawn',
    location: 'Petaling Jaya, main entrance',
    description: 'I lost my card and need a new one.',
    comments: [['aina', 'It was in my other bag.']],
  },
  {
    subCategory: 'Overtime Pay',
    type: 'Question',
    daysAgo: 4,
    status: 'Closed',
    location: 'Petaling Jaya, level 3',
    description: 'When will the hours of the food fair be paid?',
    comments: [
      ['weijie', 'With the salary of this month.'],
      ['aina', 'Great, thank you!'],
    ],
  },
  {
    subCategory: 'Air Conditioning',
    type: 'Problem',
    daysAgo: 1,
    status: 'In Review',
    location: 'Petaling Jaya, meeting room Melur',
    description: 'Water drips onto the table.',
  },
]

/**
 * A misspelt name stops the start with an error, rather than leaving a case without its type or
 * subcategory.
 */
function findNamed<One extends { name: string }>(all: One[], name: string): One {
  const found = all.find((one) => one.name === name)
  if (!found) throw new Error(`The helpdesk knows no ${name}`)
  return found
}

/**
 * Flattened because the rows don't name the category. Subcategories therefore need names that are
 * unique across all categories, or the first one would win.
 */
const SUB_CATEGORIES = CATEGORIES.flatMap(({ subCategories }) => subCategories)

export function createCases(people: Person[]): Case[] {
  const cases: Case[] = []
  // Each case goes to the front, so the last row ends up first. The ages have to fall from row to
  // row, as here from 12 days to 1, for the list to agree with its dates.
  for (const { subCategory, type, daysAgo, status, location, description, files = [], comments = [] } of AINA) {
    const added = addCase(cases, {
      person: personNamed(people, 'aina'),
      subCategory: findNamed(SUB_CATEGORIES, subCategory),
      type: findNamed(CASE_TYPES, type),
      location,
      description,
      attachments: files.map(fileRecord),
      createdAt: writeTime(now().subtract(daysAgo, 'days')),
    })
    // `addCase` starts every case in review, so the real status is set afterwards.
    added.status = status
    // Whatever follows the message is a file. Aina's invoice comes with an empty message, as the
    // routes allow too.
    for (const [username, message, ...attached] of comments) {
      // Putting each one in front turns the written order around: the last comment of a row is the
      // first of the thread.
      added.comments.unshift({
        author: personNamed(people, username),
        message,
        attachments: attached.map(fileRecord),
      })
    }
  }
  return cases
}
