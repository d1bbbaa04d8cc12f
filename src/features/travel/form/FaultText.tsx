import { StyleSheet } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import type { DateFault } from './dateFaults'

/** Says in red what is wrong with the dates below, if anything is. */
export const FaultText = ({ fault }: { fault: DateFault | null }) =>
  fault ? (
    <AppText role="alert" textStyle={styles.fault}>
      {t(fault)}
    </AppText>
  ) : null

const styles = StyleSheet.create({ fault: { marginVertical: 4, fontSize: 12, color: colors.velmoraFontRed } })
