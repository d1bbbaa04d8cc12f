import { flag, list, record, text, type ValueOf } from '../../api/readers'

/** Whom to ask. */
export const toolListDirectoryEntry = record({ title: text, link: text, email: text, contact_number: text })
export type ToolListDirectoryEntry = ValueOf<typeof toolListDirectoryEntry>

/** Something that the company recommends: a web page, another application, or a short list of contacts. */
export const toolListEntry = record({
  name: text,
  /** Where its picture lies. */
  icon: text,
  is_active: flag,
  app_store_link: text,
  play_store_link: text,
  link: text,
  content: list(toolListDirectoryEntry),
})
export type ToolListEntry = ValueOf<typeof toolListEntry>
