import { StyleSheet } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { occupancyOf, type SpaceEntry } from './Space'

/** How many of the places are taken. */
export function OccupancyBadge({ space }: { space: SpaceEntry }) {
  const occupancy = occupancyOf(space)
  if (!occupancy) return null
  return <AppText textStyle={[styles.badge, { backgroundColor: occupancy.color }]}>{occupancy.label}</AppText>
}

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 13,
    fontWeight: '600',
    color: colors.velmoraWhite,
  },
})
