import { StyleSheet, View } from 'react-native'

import { colors } from '../ui/colors'

interface Props {
  /** 0 the full day, 1 the morning, 2 the afternoon. */
  part: number
  size?: number
  /** Says it where no text beside the mark does. */
  label?: string
}

/** A disc whose orange half says which part of the day is taken. */
export function DayPartMark({ part, size = 12, label }: Props) {
  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <View style={[styles.half, part !== 2 && styles.taken]} />
      <View style={[styles.half, part !== 1 && styles.taken]} />
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { overflow: 'hidden' },
  half: { flex: 1, backgroundColor: colors.velmoraBorderGrey },
  taken: { backgroundColor: colors.velmoraOrange },
})
