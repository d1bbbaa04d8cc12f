/** In degrees. */
export interface Coordinates {
  latitude: number
  longitude: number
}

/** A place that the search for an address has found. */
export interface Place {
  description: string
  /** Asked for once the user has chosen the place; nothing when they can't be had. */
  findCoordinates: () => Promise<Coordinates | undefined>
}
