import { flag, id, list, type Read, record, text, type ValueOf } from '../../api/readers'

export const caseSubCategory = record({ id, name: text, is_require_attachment: flag })
export type CaseSubCategory = ValueOf<typeof caseSubCategory>

/** They come as a list; or as a record of the same, once one of them has been taken away. */
const subCategories: Read<CaseSubCategory[]> = (value) => list(caseSubCategory)(Object.values(Object(value)))

export const caseCategory = record({ id, name: text, sub_categories: subCategories })
export type CaseCategory = ValueOf<typeof caseCategory>

/** The categories whose name, or that of one of their sub-categories, holds a text. */
export function filterCategory(categories: CaseCategory[], text: string): CaseCategory[] {
  const key = text.trim().toUpperCase()
  return categories.filter(({ name, sub_categories }) =>
    `${name},${sub_categories.map((one) => one.name).join(',')}`.toUpperCase().includes(key),
  )
}
