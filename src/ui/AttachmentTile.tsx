/*
 * Draws one attachment as a square that can be pressed, with an optional button at its corner to
 * remove it. A picture fills the square as long as it loads; otherwise a glyph, or a spinner while
 * busy, stands above the name. The shortened name serves as the label of the tile, as its text and
 * for the remove button, so that all three agree. The tile keeps no files itself: presses and
 * removals go to the callbacks it is given.
 */
import { StyleSheet, View } from 'react-native'

import { fileKindOf } from '../platform/fileKindOf'
import { AppText } from './AppText'
import { TILE, TILE_MARGIN } from './AttachmentTiles'
import { colors } from './colors'
import { shownName } from './fileNames'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Picture } from './Picture'
import { RemoveButton } from './RemoveButton'
import { Spinner } from './Spinner'
import { Touchable } from './Touchable'
import { useFailedPicture } from './useFailedPicture'

interface Props {
  name: string
  /** Where the picture lies. A document shows a glyph and its name, as does a picture that can't be loaded. */
  pictureUri?: string
  /** The server may still be storing the picture: it is asked for again. */
  mayBeLate?: boolean
  /** While it is being fetched. */
  busy?: boolean
  onPress: () => void
  /**
   * Without it the tile has no button to remove it.
   */
  onRemove?: () => void
}

/** Stands for a file that can't be seen itself. */
function glyphOf(name: string, isPicture: boolean): { name: Glyph; color: string } {
  // A picture that failed to load keeps the picture glyph whatever its name ends in; only a
  // document is judged by its name.
  const kind = isPicture ? 'image' : fileKindOf(name)
  if (kind === 'image') return { name: 'icon-sales-kit-photo', color: colors.velmoraFontBlue }
  // Any kind other than a picture or a sheet ends up with the last glyph, also one that is added
  // later.
  return kind === 'sheet'
    ? { name: 'icon-file-chart-line', color: colors.velmoraTagFontGreen }
    : { name: 'icon-sales-kit-pdf', color: colors.velmoraFontBlue }
}

export function AttachmentTile(props: Props) {
  const { pictureUri, mayBeLate, busy, onPress, onRemove } = props
  const name = shownName(props.name)
  // Called for documents too, with no uri, because hooks must run in the same order on every
  // render.
  const { hasFailed, onError } = useFailedPicture(pictureUri, mayBeLate)

  return (
    <View style={styles.place}>
      <Touchable role="button" aria-label={name} disabled={busy} onPress={onPress} style={styles.tile}>
        {pictureUri && !hasFailed ? (
          <Picture source={pictureUri} onError={onError} resizeMode="cover" style={styles.picture} />
        ) : (
          <>
            {busy ? (
              <Spinner color={colors.velmoraFontBlue} />
            ) : (
              <Icons {...glyphOf(name, Boolean(pictureUri))} size={32} />
            )}
            <AppText numberOfLines={2} textStyle={styles.name}>
              {name}
            </AppText>
          </>
        )}
      </Touchable>
      {onRemove ? (
        <RemoveButton name={name} onRemove={onRemove} style={styles.remove}>
          <View style={styles.badge}>
            <Icons name="cancel" size={10} color={colors.velmoraWhite} />
          </View>
        </RemoveButton>
      ) : null}
    </View>
  )
}

/**
 * The place is 110 wide and the tile fills its lower left 100 by 100. The remove button lies at
 * the place's upper right, 44 by 44 to be easy to hit, and its badge of 25 reaches 15 points into
 * the tile. It is a sibling of the tile's button and comes after it, so it is drawn on top and
 * takes the presses there.
 */
const styles = StyleSheet.create({
  place: { width: TILE + TILE_MARGIN, paddingTop: TILE_MARGIN, paddingRight: TILE_MARGIN },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 6,
    borderWidth: 1,
    borderColor: colors.velmoraBorderGrey,
    borderRadius: 6,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill },
  name: { fontSize: 11, textAlign: 'center' },
  remove: { position: 'absolute', top: 0, right: 0, width: 44, height: 44, alignItems: 'flex-end' },
  badge: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: colors.velmoraFontRed,
  },
})
