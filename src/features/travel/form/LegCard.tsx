/*
 * Draws a bordered card with a heading that folds and unfolds it, and a bin where the leg may be
 * deleted. Whether it is folded is decided by the parent: a press on the heading only calls
 * `onToggle`.
 */
import { type ReactNode, useId } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { Icons } from '../../../ui/Icons'
import { RemoveButton } from '../../../ui/RemoveButton'
import { Touchable } from '../../../ui/Touchable'

interface Props {
  /** From 1. */
  number: number
  isCollapsed: boolean
  onToggle: () => void
  /** Missing where it is the only leg. */
  onDelete?: () => void
  /**
   * Not rendered while the card is collapsed, so the fields must keep what is entered outside
   * themselves, as the leg does.
   */
  children: ReactNode
}

/** The frame of one leg among several. */
export function LegCard({ number, isCollapsed, onToggle, onDelete, children }: Props) {
  // Ties the group to its visible heading, so that assistive technology announces the group by the
  // leg's title.
  const heading = useId()
  // Serves as the heading and as the name of the remove button, which shows only an icon.
  const title = t('travel.multi_city_travel.travel_leg_count', { count: number })
  return (
    <View role="group" aria-labelledby={heading} style={styles.card}>
      <View style={styles.header}>
        <Touchable role="button" aria-expanded={!isCollapsed} onPress={onToggle} style={styles.toggle}>
          <Icons name={isCollapsed ? 'dropdown' : 'arrow-up'} size={14} color={colors.velmoraFontGrey} />
          <AppText id={heading} textStyle={styles.title}>
            {title}
          </AppText>
        </Touchable>
        {onDelete ? (
          <RemoveButton name={title} onRemove={onDelete} style={styles.bin}>
            <Icons name="bin" size={18} color={colors.velmoraTextGrey} />
          </RemoveButton>
        ) : null}
      </View>
      {isCollapsed ? null : <View style={styles.fields}>{children}</View>}
    </View>
  )
}

/**
 * The toggle takes all the width that the bin leaves, and its minimum height of 52 matches the
 * bin's width.
 */
const styles = StyleSheet.create({
  card: { marginTop: 16, borderWidth: 1, borderColor: colors.velmoraBorderGrey, borderRadius: 8 },
  header: { flexDirection: 'row' },
  toggle: { flex: 1, minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 12 },
  title: { flex: 1, fontSize: 14, fontWeight: '600' },
  bin: { width: 52, alignItems: 'center', justifyContent: 'center' },
  fields: { paddingHorizontal: 12, paddingBottom: 8 },
})
