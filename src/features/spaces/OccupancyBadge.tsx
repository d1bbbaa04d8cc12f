import { Chip } from '../../ui/Chip'
import { occupancyOf, type SpaceEntry } from './Space'

/** How many of the places are taken. */
export function OccupancyBadge({ space }: { space: SpaceEntry }) {
  const occupancy = occupancyOf(space)
  return occupancy ? <Chip text={occupancy.label} color={occupancy.color} /> : null
}
