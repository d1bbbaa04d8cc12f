import { timestamp } from '../../requests/approvals'
import { refuse } from '../../routes'
import type { Person } from '../../people'

export interface Folder {
  id: number
  name: string
  isActive: boolean
  /** Holds folders beside its documents. */
  isCustom: boolean
  parent?: Folder
  /** The code of the employer whose people alone see it. */
  employer?: string
}

export interface CompanyDocument {
  id: number
  folder: Folder
  name: string
  /** The name of the file, by which the application knows how to show it. */
  file: string
  /** Where the file is found, when it isn't written from the name. */
  address?: string
  needsSignature?: boolean
  isForNewHires?: boolean
  isHidden?: boolean
  staysOnline?: boolean
  /** Who has signed, and when. */
  signatures: Map<Person, string>
}

/** The documents of the company. */
export interface Library {
  folders: Folder[]
  documents: CompanyDocument[]
}

export const isSeenBy = (person: Person, { employer }: Folder): boolean =>
  !employer || employer === person.employer.code

/** A second signature changes nothing: the answer to the first may have been lost. */
export function sign({ documents }: Library, id: number, person: Person): CompanyDocument {
  const document = documents.find((one) => one.id === id && !one.isHidden)
  if (!document) throw refuse('This document does not exist any more.', 404)
  if (!document.needsSignature) throw refuse(`"${document.name}" does not need to be signed.`)
  if (!document.signatures.has(person)) document.signatures.set(person, timestamp())
  return document
}
