/*
 * Shows the status of a case as a chip: red when withdrawn, primary when in review, and grey for
 * any other text.
 */
import { View } from 'react-native'

import { Chip } from '../../ui/Chip'
import { Palette } from '../../ui/Theme'
import { IN_REVIEW, WITHDRAWN } from './Case'

const COLORS: Record<string, string | undefined> = { [WITHDRAWN]: Palette.red, [IN_REVIEW]: Palette.primary }

export const CaseStatusChip = ({ status }: { status: string }) => (
  <View style={{ flexDirection: 'row' }}>
    <Chip text={status} color={COLORS[status] ?? Palette.mediumGray} />
  </View>
)
