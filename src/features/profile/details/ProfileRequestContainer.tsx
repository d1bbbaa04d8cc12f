/*
 * Draws two fixed cards, one pending and one approved, under a header with two buttons. Nothing is
 * loaded: the texts are translated or written out here, and the times are a constant and the
 * moment of opening. Both cards go through ProfileRequestCard, whose look depends on isPending
 * alone.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { TimeAgo } from '../../../ui/TimeAgo'

/**
 * Lets the header buttons have a handler without any effect.
 */
const nothing = () => {}

/** Samples of what a list of profile changes could look like. No screen leads here, and nothing on it does anything. */
export default function ProfileRequestContainer() {
  // The initializer runs only for the first render, so the approved card keeps its time however
  // often the screen is drawn again.
  const [now] = useState(() => new Date().toISOString())
  return (
    <ScreenLayout
      headerText={t('profile.profile_request.my_profile_request')}
      actions={[
        { label: t('accessibility.filter'), iconName: 'filter', onPress: nothing },
        { label: t('common.search'), iconName: 'search', onPress: nothing },
      ]}
    >
      <ScrollView>
        <ProfileRequestCard
          title={t('profile.profile_request.personal_info')}
          content="Full Name, Country of Birth, Marital Status"
          status={t('profile.profile_request.pending_approval')}
          isPending
          time="2018-11-24T11:24:44.124Z"
        />
        <ProfileRequestCard
          title={t('profile.profile_request.others')}
          content={t('profile.profile_request.projects_name')}
          status={t('profile.profile_request.approved')}
          time={now}
        />
      </ScrollView>
    </ScreenLayout>
  )
}

interface Props {
  title: string
  content: string
  status: string
  /**
   * Left out, it makes the card a settled one. The status text has no influence on that, so the
   * two must be passed to match.
   */
  isPending?: boolean
  time: string
}

/**
 * A settled card gets the grey background and a pending one the red status. The styles that don't
 * apply come out as false or undefined, which React Native skips.
 */
const ProfileRequestCard = ({ title, content, status, isPending, time }: Props) => (
  <View style={[styles.card, !isPending && styles.settled]}>
    <View style={styles.texts}>
      <AppText textStyle={styles.title}>{title}</AppText>
      <AppText>{content}</AppText>
      <AppText textStyle={isPending && styles.pending}>{status}</AppText>
    </View>
    <TimeAgo time={time} hideAgo textStyle={styles.time} />
  </View>
)

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 20, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  settled: { backgroundColor: colors.velmoraBackgroundGrey },
  texts: { flex: 1, gap: 4 },
  title: { fontWeight: '600' },
  pending: { color: colors.velmoraTextRed },
  time: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
