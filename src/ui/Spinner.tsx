import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'

import { t } from '../texts/translator'
import { colors } from './colors'

/** Stands where something is still to come, and tells a screen reader so. */
export const Spinner = (props: ActivityIndicatorProps) => (
  // By `aria-label` a phone's indicator gets no name.
  <ActivityIndicator accessibilityLabel={t('accessibility.loading')} color={colors.velmoraOrange} {...props} />
)
