import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { colors } from './colors'
import { EditLink } from './EditLink'

interface Props {
  /** Adds "Edit" at the right. */
  onEdit?: () => void
  /** Which record it changes, for those who can't see the link beside it. */
  editLabel?: string
  children: ReactNode
}

/** The grey block that holds one record of a section. */
export function DetailsCard({ onEdit, editLabel, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.content}>{children}</View>
      {onEdit ? <EditLink label={editLabel} onPress={onEdit} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.velmoraBorderGrey,
    backgroundColor: colors.velmoraLighterGrey,
  },
  content: { flex: 1, minWidth: 0 },
})
