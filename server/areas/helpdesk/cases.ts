/*
 * Defines a helpdesk case and the forms in which it is sent to the application. `addCase` is the
 * way in for new cases, for the routes as well as for the samples. The record functions build on
 * each other: the list shows the common fields, and the full record adds the details and the
 * thread.
 */
import { nextId } from '../../nextId'
import type { Person } from '../../people'
import { type FileRecord, fileNameOf } from '../../uploads'
import { CASE_TYPES, CATEGORIES, type SubCategory } from './categories'

interface Comment {
  author: Person
  message: string
  attachments: FileRecord[]
}

/** What somebody asks the helpdesk. */
export interface Case {
  id: number
  person: Person
  /** The application knows the states by these words, whatever its language. */
  status: 'In Review' | 'Closed' | 'Withdrawn'
  /**
   * The very object from `CATEGORIES`, not a copy: its category is later found by identity.
   */
  subCategory: SubCategory
  type: (typeof CASE_TYPES)[number]
  location: string
  description: string
  attachments: FileRecord[]
  /** The newest first. */
  comments: Comment[]
  /**
   * Has to begin with the year in four digits, which becomes part of the request code.
   */
  createdAt: string
}

/** The newest comes first. */
export function addCase(cases: Case[], sent: Omit<Case, 'id' | 'status' | 'comments'>): Case {
  // The id is taken before the case joins the list. Each case starts in review and without
  // comments.
  const added: Case = { ...sent, id: nextId(cases), status: 'In Review', comments: [] }
  cases.unshift(added)
  return added
}

const attachmentRecord = (attachment: FileRecord) => ({ ...attachment, file_name: fileNameOf(attachment.file) })

export const threadRecords = ({ comments }: Case) =>
  comments.map(({ author, message, attachments }) => ({
    user_name: author.name,
    message,
    attachments: attachments.map(attachmentRecord),
  }))

/**
 * Case 7 of 2024 has the code "HD2024-00007". Retired subcategories still find their category, so
 * old cases keep its name.
 */
const caseFields = ({ id, subCategory, status, createdAt }: Case) => ({
  id,
  request_code: `HD${createdAt.slice(0, 4)}-${String(id).padStart(5, '0')}`,
  category_name: CATEGORIES.find(({ subCategories }) => subCategories.includes(subCategory))?.name,
  sub_category_name: subCategory.name,
  status_display: status,
})

/** A case in the list of its owner. */
export const caseItem = (one: Case) => ({ ...caseFields(one), created_at: one.createdAt })

export const caseRecord = (one: Case) => ({
  ...caseFields(one),
  case_type: one.type.name,
  location: one.location,
  description: one.description,
  attachments: one.attachments.map(attachmentRecord),
  threads: threadRecords(one),
})
