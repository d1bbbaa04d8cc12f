import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { Placeholder } from '../../../ui/Placeholder'
import { SectionHeader } from '../../../ui/SectionHeader'
import { Touchable } from '../../../ui/Touchable'
import { daysText, isBalanceHidden, type LeavePolicy, policyKey } from '../LeavePolicy'

interface Props {
  /** Nothing until they have loaded; the cards hold their place. */
  policies?: LeavePolicy[]
  onChoose: (policy: LeavePolicy) => void
  onSeeMore: () => void
}

/** The balances that matter most, as the company orders them, and the way to the others. */
export function LeaveBalanceCards({ policies, onChoose, onSeeMore }: Props) {
  if (policies?.length === 0) return null
  const shown = policies?.filter((policy) => !policy.is_replacement_policy).slice(0, 2)
  return (
    <View style={styles.section}>
      <SectionHeader
        title={t('leaves.home_balance')}
        more={{ text: t('leaves.see_more'), onPress: onSeeMore }}
        style={styles.header}
      />
      <View style={styles.cards}>
        {shown?.map((policy) => (
          <LeaveBalanceCard key={policyKey(policy)} policy={policy} onPress={() => onChoose(policy)} />
        )) ?? [1, 2].map((card) => <ComingCard key={card} />)}
      </View>
    </View>
  )
}

function LeaveBalanceCard({ policy, onPress }: { policy: LeavePolicy; onPress: () => void }) {
  const { display_name, balance, entitled } = policy
  const isHidden = isBalanceHidden(policy) || balance === undefined || entitled === undefined
  return (
    <Touchable role="button" onPress={onPress} style={styles.card}>
      <AppText numberOfLines={2} textStyle={styles.title}>
        {display_name}
      </AppText>
      {isHidden ? (
        <View style={styles.hidden} />
      ) : (
        <AppText textStyle={styles.capsule}>{`${balance} ${t('leaves.of')} ${daysText(entitled)}`}</AppText>
      )}
    </Touchable>
  )
}

const ComingCard = () => (
  <View style={styles.card}>
    <Placeholder width={90} />
    <Placeholder width={110} height={CAPSULE} />
  </View>
)

const CAPSULE = 25

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  // It has room for a finger above its title, which stands where other modules' first screens have theirs.
  header: { marginTop: -12, paddingHorizontal: 0 },
  cards: { flexDirection: 'row', justifyContent: 'space-between' },
  card: {
    width: '48%',
    // As high with one line of title as with two.
    minHeight: 92,
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.velmoraWhite,
    boxShadow: '0 1px 5px rgba(43, 43, 43, 0.2)',
  },
  title: { fontSize: 14, fontWeight: '600' },
  hidden: { height: CAPSULE },
  capsule: {
    alignSelf: 'flex-start',
    minHeight: CAPSULE,
    paddingHorizontal: 8,
    borderRadius: CAPSULE / 2,
    overflow: 'hidden',
    // "10.5 daripada 22.5 hari" has to fit into one line on a narrow phone.
    fontSize: 11,
    lineHeight: CAPSULE,
    fontWeight: '500',
    color: colors.velmoraWhite,
    backgroundColor: colors.velmoraLinkBlue,
  },
})
