/**
 * Holds the fixed choices for a helpdesk case and turns them into records. A case points to a
 * subcategory, which belongs to one category; both are found by the ids given here, so these must
 * stay unique. Retired entries stay in the table for the cases that use them, and `categoryRecord`
 * leaves them out of what is offered.
 */
export interface SubCategory {
  id: number
  name: string
  needsAttachment?: true
  /** Old cases keep it, new ones can't have it. */
  isRetired?: true
}

interface Category {
  id: number
  name: string
  subCategories: SubCategory[]
}

export const CATEGORIES: Category[] = [
  {
    id: 1,
    name: 'Medical and Insurance',
    subCategories: [
      { id: 11, name: 'Medical Card' },
      { id: 12, name: 'Guarantee Letter', needsAttachment: true },
      { id: 13, name: 'Panel Clinics' },
    ],
  },
  {
    id: 2,
    name: 'Payroll',
    subCategories: [
      { id: 21, name: 'Payslip' },
      { id: 22, name: 'Overtime Pay' },
      { id: 23, name: 'Income Tax Form' },
    ],
  },
  {
    id: 3,
    name: 'Computers',
    subCategories: [
      { id: 31, name: 'Fax Machine', isRetired: true },
      { id: 32, name: 'Laptop' },
      { id: 33, name: 'Password' },
    ],
  },
  {
    id: 4,
    name: 'Office',
    subCategories: [
      { id: 41, name: 'Air Conditioning' },
      { id: 42, name: 'Access Card' },
    ],
  },
]

/**
 * The ids follow the position, from 1 for "Question" to 4 for "Complaint". A new type belongs at
 * the end, or the later ones change their ids.
 */
export const CASE_TYPES = ['Question', 'Request', 'Problem', 'Complaint'].map((name, index) => ({
  id: index + 1,
  name,
}))

const subCategoryRecord = ({ id, name, needsAttachment }: SubCategory) => ({
  id,
  name,
  is_require_attachment: !!needsAttachment,
})

/** As soon as one has been retired, the others come by their position, in place of a list. */
function subCategoryRecords(subCategories: SubCategory[]) {
  // The positions are taken before filtering, so they keep the gap. Of "Computers" the first is
  // retired, which leaves an object with the keys "1" and "2".
  const offered = Object.entries(subCategories).filter(([, { isRetired }]) => !isRetired)
  return offered.length === subCategories.length
    ? subCategories.map(subCategoryRecord)
    : Object.fromEntries(offered.map(([position, one]) => [position, subCategoryRecord(one)]))
}

export const categoryRecord = ({ id, name, subCategories }: Category) => ({
  id,
  name,
  sub_categories: subCategoryRecords(subCategories),
})
