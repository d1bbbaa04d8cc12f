export interface Position {
  lat: number
  lng: number
}

export interface Place {
  description: string
  /** Asked for once the user has chosen the place; nothing when it can't be had. */
  findPosition: () => Promise<Position | undefined>
}
