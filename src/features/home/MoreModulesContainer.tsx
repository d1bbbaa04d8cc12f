/*
 * Lets the user sort modules into favourites and others, and opens them when not editing. Both
 * areas live in one state object, and each way of moving a tile, by dragging, by key or by a
 * screen reader action, ends in `move`, which keeps to the limit. A drag notes its tile and
 * starting area, hovering marks the target, and dropping compares the two. Changes stay on this
 * screen until saving hands the keys of the favourites over.
 */
import { type ReactNode, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import Sortable from 'react-native-sortables'

import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { usePerson } from '../../reducers/usePerson'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { Heading } from '../../ui/Heading'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { MOST_FAVOURITES, saveFavourites } from './favouriteModules'
import type { ModuleTile } from './homeTiles'
import { ModuleTileButton } from './ModuleTileButton'

const COLUMNS = 4
/**
 * The height of a small `ModuleTileButton`. The empty places are drawn separately behind the tiles
 * and line up with them only while both heights agree.
 */
const TILE_HEIGHT = 84

/** Tiles move between the two areas; within one they keep their places. */
const keepOrder = () => () => {
  'worklet'
  // No new order means that the tiles stay put. The directive above is needed because Reanimated
  // runs this function on the UI thread.
  return undefined
}

/** In a browser: by a key or a screen reader, which can't drag. */
const isPressedWithoutPointer = ({ nativeEvent }: GestureResponderEvent) =>
  'detail' in nativeEvent && nativeEvent.detail === 0

type Area = 'favourites' | 'others'
/**
 * Looked up by the area a tile is in, it gives the title of the one it would go to.
 */
const OTHER_TITLE = { favourites: 'home.more.other', others: 'home.more.favourite' } as const

interface Props {
  /** All modules of the home tab. */
  tiles: ModuleTile[]
  /** The keys of those that are favourites now. */
  favourites: string[]
}

/** Lets the user choose the modules that come first on the home tab. */
export default function MoreModulesContainer(props: Props) {
  const person = usePerson()
  // Computed from the props once, at mounting; from then on this state is what counts. Both areas
  // follow the order of `tiles`, not that of `favourites`: with the tiles a, b, c and the
  // favourites c, a, the first area shows a, c and the second b.
  const [tiles, setTiles] = useState<Record<Area, ModuleTile[]>>(() => {
    const isFavourite = ({ config_name }: ModuleTile) => props.favourites.includes(config_name)
    return {
      favourites: props.tiles.filter(isFavourite),
      others: props.tiles.filter((tile) => !isFavourite(tile)),
    }
  })
  const [isEditing, setIsEditing] = useState(true)
  // Keeps the starting area, because a drop reports just the area it ends in.
  const [dragged, setDragged] = useState<{ tile: ModuleTile; from: Area }>()
  /** The area that the dragged tile hovers over. */
  const [hovered, setHovered] = useState<Area>()
  const scroll = useAnimatedRef<Animated.ScrollView>()
  // The buttons by `config_name`, so that `moveByKey` can focus one.
  const buttons = useRef(new Map<string, View>())

  /** False when there is no room for it. */
  function move(tile: ModuleTile, from: Area): boolean {
    const to = from === 'others' ? 'favourites' : 'others'
    // Only the way into the favourites is limited; taking one out works even when they are full.
    if (to === 'favourites' && tiles.favourites.length === MOST_FAVOURITES) return false
    // The tile leaves one list and joins the end of the other in a single update, so it is never
    // in both or in neither.
    setTiles({ ...tiles, [from]: tiles[from].filter((other) => other !== tile), [to]: [...tiles[to], tile] })
    return true
  }

  /** The focus goes on to the neighbour, so that several can be moved one after the other. */
  function moveByKey(tile: ModuleTile, from: Area) {
    // When the favourites are full the tile stays, and so does the focus.
    if (!move(tile, from)) return
    // `tiles` still holds the lists from before the move, so the tile is found in its old place.
    // Of a, b, c, moving b focuses c, and moving c focuses b, as nothing follows it. The last tile
    // of an area has no neighbour, and no focus is set.
    const place = tiles[from].indexOf(tile)
    const neighbour = tiles[from][place + 1] ?? tiles[from][place - 1]
    if (neighbour) buttons.current.get(neighbour.config_name)?.focus()
  }

  function drop(area: Area) {
    setHovered(undefined)
    // A drop in the starting area changes nothing. One in full favourites changes nothing either,
    // since `move` refuses it.
    if (dragged && dragged.from !== area) move(dragged.tile, dragged.from)
  }

  // One button for both directions: it starts editing, or saves and ends it.
  async function toggleEditing() {
    firebaseLogEvent('click_edit_favourites_module_screen')
    if (!isEditing) return setIsEditing(true)
    firebaseLogEvent('click_save_favourites_module_screen')
    // Editing ends after the favourites are saved. If that fails, the user gets a message and
    // stays in editing with the choice intact, ready to save again.
    try {
      await saveFavourites(
        person,
        tiles.favourites.map(({ config_name }) => config_name),
      )
      setIsEditing(false)
    } catch {
      await notify(t('common.oops'), t('common.please_retry'))
    }
  }

  // A plain function, called while rendering, and not a component: a component defined in here
  // would be a new type at each render, and React would mount its tiles anew, in the middle of a
  // drag too.
  const area = (name: Area, header: ReactNode) => (
    <Sortable.BaseZone
      onItemEnter={() => setHovered(name)}
      // A quick drag may have reached the other area by then.
      onItemLeave={() => setHovered((area) => (area === name ? undefined : area))}
      onItemDrop={() => drop(name)}
      style={styles.area}
    >
      {header}
      <View style={name === 'favourites' && styles.favourites}>
        {name === 'favourites' ? <Slots taken={tiles.favourites.length} /> : null}
        <Sortable.Grid
          columns={COLUMNS}
          rowGap={12}
          data={tiles[name]}
          keyExtractor={({ config_name }) => config_name}
          strategy={keepOrder}
          sortEnabled={isEditing}
          dragActivationDelay={350}
          scrollableRef={scroll}
          // Otherwise it looks at every frame whether to scroll.
          autoScrollEnabled={dragged !== undefined}
          onDragStart={({ key }) => {
            // The drag reports a key, so the tile is looked up in this area. If none has it,
            // `dragged` stays undefined and the drop does nothing.
            const tile = tiles[name].find(({ config_name }) => config_name === key)
            setDragged(tile && { tile, from: name })
          }}
          onActiveItemDropped={() => setDragged(undefined)}
          renderItem={({ item }) => (
            <ModuleTileButton
              ref={(button) => {
                // Entries are replaced, not removed. A tile that changes areas is mounted again
                // under the same key, and its new button takes the place of the old.
                if (button) buttons.current.set(item.config_name, button)
              }}
              title={item.title}
              img={item.img}
              onPress={(event) => {
                // While editing, an ordinary tap does nothing, as the pointer is there for
                // dragging. In a browser a mouse click has a `detail` of 1 and a press by key 0,
                // so the latter moves the tile.
                if (!isEditing) open(item.route)
                else if (isPressedWithoutPointer(event)) moveByKey(item, name)
              }}
              // On a phone, whoever can't drag moves it by name.
              accessibilityActions={isEditing ? [{ name: 'move', label: t(OTHER_TITLE[name]) }] : []}
              onAccessibilityAction={() => move(item, name)}
            />
          )}
        />
        {hovered === name && dragged?.from !== name ? (
          <View style={styles.hint}>
            <AppText textStyle={styles.hintText}>{t('home.more.dragndrop_guide')}</AppText>
          </View>
        ) : null}
      </View>
    </Sortable.BaseZone>
  )

  // Both areas sit in one `MultiZoneProvider`, which is what lets a tile be dragged from one into
  // the other.
  return (
    <ScreenLayout
      headerText={t('common.edit_favourites')}
      backEvent="click_back_favourites_module_screen"
      firebase={{
        sceneName: 'view_favourites_module_screen',
        className: 'FavouritesModuleScreen',
        logEvent: 'view_favourites_module_screen',
      }}
    >
      <GestureHandlerRootView style={styles.page}>
        <Animated.ScrollView ref={scroll} contentContainerStyle={styles.content}>
          <Sortable.MultiZoneProvider>
            {area(
              'favourites',
              <>
                <View style={styles.header}>
                  <Heading textStyle={styles.title}>{t('home.more.favourite')}</Heading>
                  <Touchable
                    role="button"
                    onPress={toggleEditing}
                    style={[styles.button, isEditing && styles.saveButton]}
                  >
                    <AppText textStyle={styles.buttonText}>{t(isEditing ? 'common.save' : 'common.edit')}</AppText>
                  </Touchable>
                </View>
                <AppText textStyle={styles.guide}>{t('home.more.favourite_guide')}</AppText>
              </>,
            )}
            {area('others', <Heading textStyle={styles.title}>{t('home.more.other')}</Heading>)}
          </Sortable.MultiZoneProvider>
        </Animated.ScrollView>
      </GestureHandlerRootView>
    </ScreenLayout>
  )
}

/** Room for further favourites. The eighth place stays empty: the home grid has "More" there. */
const Slots = ({ taken }: { taken: number }) => (
  <View style={styles.slots}>
    {Array.from({ length: MOST_FAVOURITES }, (_, index) => (
      <View key={index} style={styles.slot}>
        {index >= taken ? <View style={styles.circle} /> : null}
      </View>
    ))}
  </View>
)

/**
 * `favourites` keeps room for two rows, 2 × 84 + 12 = 180, so it stays a target even when empty.
 * The `rowGap` of `slots` must equal that of the grid, or the circles drift from the tiles. `hint`
 * covers the area but lets touches through.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, paddingVertical: 12 },
  area: { gap: 12, paddingVertical: 12, paddingHorizontal: 20 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontWeight: '700' },
  button: {
    minWidth: 76,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: colors.velmoraFontBlue,
  },
  saveButton: { backgroundColor: colors.velmoraOrange },
  buttonText: { fontSize: 14, fontWeight: '700', color: colors.velmoraWhite },
  guide: { fontSize: 12, lineHeight: 17, color: colors.velmoraTagFontGrey },
  favourites: { minHeight: 2 * TILE_HEIGHT + 12 },
  slots: { ...StyleSheet.absoluteFill, flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  slot: { width: `${100 / COLUMNS}%`, height: TILE_HEIGHT, alignItems: 'center' },
  circle: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.velmoraBorderGrey },
  hint: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: colors.velmoraDropZoneBorderBlue,
    borderRadius: 10,
    backgroundColor: colors.velmoraDropZoneBlue,
    pointerEvents: 'none',
  },
  hintText: { fontSize: 14, textAlign: 'center', color: colors.velmoraLinkBlue },
})
