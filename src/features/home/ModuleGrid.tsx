/*
 * Lays out module tiles in equal columns and opens the module that is pressed. `gridLayout`
 * decides from the number of tiles how many columns there are, how many tiles show, and whether a
 * "More" tile follows them.
 */
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { useWidth } from '../../ui/windowSize'
import { gridLayout } from './gridLayout'
import type { ModuleTile } from './homeTiles'
import { ModuleTileButton } from './ModuleTileButton'

interface Props {
  tiles: ModuleTile[]
  /** Shows what doesn't fit; without it everything is shown. */
  onMore?: () => void
  /** Called before the module opens. */
  onPick?: () => void
}

export function ModuleGrid({ tiles, onMore, onPick }: Props) {
  // The second argument is true when there is no `onMore`, which asks for all tiles.
  const { isLarge, columns, shown, hasMore } = gridLayout(tiles.length, !onMore)
  const width = useWidth()
  // In a window 360 wide, a large tile outside the two-column layout gets a box of 90.
  const sizes = columns === 2 ? { box: 140, picture: 60 } : { box: width / 4, picture: 40 }
  const large = isLarge ? sizes : undefined

  // The event name comes from the title: "My Team" logs `click_my_team_module`. Renaming a module
  // therefore changes its event.
  function openModule({ title, route }: ModuleTile) {
    onPick?.()
    firebaseLogEvent(`click_${title.toLowerCase().replaceAll(' ', '_')}_module`)
    open(route)
  }

  return (
    <View style={styles.grid}>
      {tiles.slice(0, shown).map((tile) => (
        <View key={tile.config_name} style={[styles.cell, { width: `${100 / columns}%` }]}>
          <ModuleTileButton title={tile.title} img={tile.img} large={large} onPress={() => openModule(tile)} />
        </View>
      ))}
      {hasMore ? (
        <View style={[styles.cell, { width: `${100 / columns}%` }]}>
          <ModuleTileButton
            title={t('common.more')}
            img={require('../../resources/assets/newImg/more.png')}
            onPress={onMore}
          />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 8 },
  cell: { alignItems: 'center' },
})
