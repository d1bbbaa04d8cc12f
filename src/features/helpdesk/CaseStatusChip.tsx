import { StyleSheet } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Palette } from '../../ui/Theme'
import { IN_REVIEW, WITHDRAWN } from './Case'

const COLORS: Record<string, string | undefined> = { [WITHDRAWN]: Palette.red, [IN_REVIEW]: Palette.primary }

export const CaseStatusChip = ({ status }: { status: string }) => (
  <AppText textStyle={[styles.chip, { backgroundColor: COLORS[status] ?? Palette.mediumGray }]}>{status}</AppText>
)

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: '600',
    color: colors.velmoraWhite,
  },
})
