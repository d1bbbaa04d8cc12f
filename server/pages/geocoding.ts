import { anyone, ok, type Routes } from '../routes'

type Region = [name: string | undefined, south: number, north: number, west: number, east: number]

/** The first that holds a position counts; one without a name is sea. */
const REGIONS: Region[] = [
  ['Singapore', 1.2, 1.45, 103.6, 104.05],
  ['Malaysia', 0.8, 7.5, 99.5, 119.5],
  [undefined, -20, 4, -20, 8],
]

/** Stands in for the outside service that knows in which country a position lies. */
export const geocoding: Routes = {
  'GET development/geocode': anyone(({ query }) => {
    const [latitude = NaN, longitude = NaN] = (query.get('latlng') ?? '').split(',').map(Number)
    const region = REGIONS.find(
      ([, south, north, west, east]) =>
        latitude >= south && latitude <= north && longitude >= west && longitude <= east,
    )
    const [country] = region ?? ['Another country']
    return ok(undefined, { results: country ? [{ formatted_address: country }] : [] })
  }),
}
