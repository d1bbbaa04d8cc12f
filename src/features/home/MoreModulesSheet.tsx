/*
 * Shows the tiles it is given in a scrolling grid inside a bottom sheet, with a button for editing
 * the favourites above them. It keeps no state: the caller sets the visibility and supplies the
 * tiles.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomSheetModal } from '../../ui/BottomSheetModal'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { Touchable } from '../../ui/Touchable'
import type { ModuleTile } from './homeTiles'
import { ModuleGrid } from './ModuleGrid'

interface Props {
  visible: boolean
  tiles: ModuleTile[]
  /**
   * Pressing the edit button calls only this and not onDismiss, so a caller that wants the sheet
   * gone at that point has to hide it as well.
   */
  onEditFavourites: () => void
  /**
   * Handed both to the sheet as its dismissal and to the grid as its pick handler, so it must cope
   * with either.
   */
  onDismiss: () => void
}

/** The modules that the home grid has no room for. */
export function MoreModulesSheet({ visible, tiles, onEditFavourites, onDismiss }: Props) {
  return (
    <BottomSheetModal visible={visible} onDismiss={onDismiss} headerTitle={t('home.more.more_modules')}>
      <Touchable role="button" onPress={onEditFavourites} style={styles.edit}>
        <Icons name="icon-qr-code-line" size={16} color={colors.velmoraOrange} />
        <AppText textStyle={styles.editText}>{t('home.more.edit_favorites')}</AppText>
      </Touchable>
      <ScrollView contentContainerStyle={styles.grid}>
        <ModuleGrid tiles={tiles} onPick={onDismiss} />
      </ScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  edit: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  editText: { fontSize: 14, fontWeight: '600', color: colors.velmoraTextGrey },
  grid: { paddingVertical: 12 },
})
