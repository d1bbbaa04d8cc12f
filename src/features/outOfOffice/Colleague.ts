/** What the address book says of somebody who may become a delegate. */
export interface Colleague {
  employment_info_id: number
  name: string
  functional_title?: string
  organisation?: string
}
