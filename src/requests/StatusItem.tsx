import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { appStyle } from '../ui/appStyle'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { SummaryItem } from '../ui/SummaryItem'
import { Touchable } from '../ui/Touchable'

interface Props {
  /** In words. */
  status: string | null
  /** Stands out, as the rejection of one's own request does. */
  isAlarming?: boolean
  onOpenRoute: () => void
}

/** How a request stands, in its summary, with the way to its timeline. */
export function StatusItem({ status, isAlarming, onOpenRoute }: Props) {
  return (
    <View style={styles.line}>
      <View style={styles.status}>
        <SummaryItem heading={t('common.status')}>
          <AppText textStyle={[appStyle.summaryContent, isAlarming && styles.alarming]}>{status}</AppText>
        </SummaryItem>
      </View>
      <Touchable role="button" onPress={onOpenRoute} style={styles.route}>
        <AppText textStyle={styles.routeText}>{t('leaves.my_request.view_approve')}</AppText>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  // Where less room is left beside the button, that goes below.
  status: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
  alarming: { fontWeight: '700', color: colors.velmoraTextRed },
  route: {
    flexShrink: 1,
    alignSelf: 'center',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 4,
    backgroundColor: colors.velmoraCyanBlue,
  },
  routeText: { fontSize: 12, fontWeight: '600', textAlign: 'center', color: colors.velmoraWhite },
})
