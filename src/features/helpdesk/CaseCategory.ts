import type { Id } from '../../api/byValue'
import { recordsFrom } from '../../api/replyShapes'

export interface CaseSubCategory {
  id: Id
  name: string
  is_require_attachment?: boolean | number
}

export interface CaseCategory {
  id: Id
  name: string
  /** A list; or a record of the same, once one of them has been taken away. */
  sub_categories?: CaseSubCategory[] | Record<string, CaseSubCategory> | null
}

export const subCategoriesOf = ({ sub_categories }: CaseCategory): CaseSubCategory[] =>
  recordsFrom<CaseSubCategory>(Object.values(sub_categories ?? {}), 'name')

/** The categories whose name, or that of one of their sub-categories, holds a text. */
export function filterCategory(categories: CaseCategory[], text: string): CaseCategory[] {
  const key = text.trim().toUpperCase()
  return categories.filter((category) =>
    `${category.name},${subCategoriesOf(category)
      .map(({ name }) => name)
      .join(',')}`
      .toUpperCase()
      .includes(key),
  )
}
