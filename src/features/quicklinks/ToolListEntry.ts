import type { Flag } from '../../api/byValue'

/** Something that the company recommends: a web page, another application, or a short list of contacts. */
export interface ToolListEntry {
  name: string
  /** Where its picture lies. */
  icon?: string | null
  is_active: Flag
  app_store_link?: string | null
  play_store_link?: string | null
  link?: string | null
  content?: ToolListDirectoryEntry[] | null
}

/** Whom to ask. */
export interface ToolListDirectoryEntry {
  title?: string | null
  link?: string | null
  email?: string | null
  contact_number?: string | null
}
