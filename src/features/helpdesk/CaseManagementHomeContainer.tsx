/*
 * Shows the first few cases of the user above an invitation to open a new one, and leads on to the
 * list, to a single case or to the categories. When a message names a case, an effect opens that
 * case on top of this screen. Cases are loaded here, loaded again when records change, and handed
 * to the list screen where they are current.
 */
import { useEffect, useEffectEvent } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { Id } from '../../api/byValue'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { entries, open, refresh, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { Carousel } from '../../ui/Carousel'
import { colors } from '../../ui/colors'
import { LoadFailure } from '../../ui/LoadFailure'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SectionHeader } from '../../ui/SectionHeader'
import { Spinner } from '../../ui/Spinner'
import { type CaseSummary, fetchCases } from './Case'
import { CaseCard } from './CaseRow'

/**
 * Nothing is sorted here: the first ones are taken in the order in which the server sends them.
 * Five cases give three cards, two cases give two.
 */
const SHOWN = 3

interface Props {
  /** A message speaks of a case. */
  isDeepLink?: boolean
  /**
   * Only undefined counts as missing, so an id of 0 would still be followed.
   */
  caseId?: Id
}

/** The newest cases, and the way to a new one. */
export default function CaseManagementHomeContainer({ isDeepLink, caseId }: Props) {
  const scene = useScene()
  const { call } = useCall()
  const { data: cases, isLoading, failure, reload } = useLoad(() => fetchCases(call))
  useRecordChanges(reload)

  // The flag is cleared before the case is opened; otherwise a restart of this screen would open
  // it again. The entry is looked up by this scene's key, so that the new props go to this screen
  // and not to another one in the stack. As an effect event it reads the current `caseId` without
  // making the effect depend on it.
  const checkDeeplink = useEffectEvent(() => {
    if (!isDeepLink || caseId === undefined) return
    // The screen starts anew after a change, when the link has been followed.
    refresh(
      { isDeepLink: false },
      entries().find(({ key }) => key === scene.key),
    )
    open('CaseManagementDetailContainer', { caseId })
  })
  // Clearing the flag runs the effect once more, which then ends at the first check. A later
  // message that sets it again is followed like the first.
  useEffect(() => checkDeeplink(), [isDeepLink])

  function openCase({ id }: CaseSummary) {
    firebaseLogEvent('click_recent_case_helpdesk_home')
    open('CaseManagementDetailContainer', { caseId: id })
  }

  // The order matters: a failure comes before the spinner, which would otherwise turn for good
  // when a first load fails. An empty list draws nothing, so the invitation has the page to
  // itself.
  function recentCases() {
    if (failure) return <LoadFailure message={failure} onRetry={reload} />
    if (!cases) return <Spinner size="large" style={styles.waiting} />
    if (cases.length === 0) return null
    return (
      <View style={styles.recent}>
        <SectionHeader
          title={t('helpdesk.recent_case')}
          more={{
            text: t('helpdesk.view_all'),
            // With cases handed over, the list screen shows them without a request of its own;
            // with an empty object it fetches them.
            onPress() {
              firebaseLogEvent('click_view_all_helpdesk_home')
              // Who is faster than a load after a change must not see what was there before.
              open('CaseManagementListContainer', isLoading ? {} : { casesListData: cases })
            },
          }}
        />
        <Carousel>
          {cases.slice(0, SHOWN).map((item) => (
            <CaseCard key={item.id} item={item} onPress={() => openCase(item)} />
          ))}
        </Carousel>
      </View>
    )
  }

  // The invitation and the button don't depend on the load, so a new case can be started even when
  // the recent ones fail to appear.
  return (
    <ScreenLayout
      headerText={t('helpdesk.title')}
      backEvent="click_recent_case_helpdesk_home"
      firebase={{ sceneName: 'helpdesk_home_screen', className: 'HelpDeskScreen', logEvent: 'view_helpdesk_home' }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {recentCases()}
        <View style={styles.invitation}>
          <Picture source={require('../../resources/assets/case-home.png')} style={styles.picture} />
          <AppText textStyle={styles.here}>{t('helpdesk.here')}</AppText>
          <AppText textStyle={styles.text}>{t('helpdesk.text_category')}</AppText>
        </View>
      </ScrollView>
      <BottomButtonBar
        buttons={[
          {
            text: t('helpdesk.add_case'),
            iconName: 'add',
            onPress() {
              firebaseLogEvent('click_add_case_details_screen')
              open('CaseManagementAddCaseListContainer')
            },
          },
        ]}
      />
    </ScreenLayout>
  )
}

/**
 * `page` and `invitation` both grow, which centres the invitation in whatever height the cases
 * leave.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  /** As high as the cases, so that nothing below moves. */
  waiting: { height: 195 },
  recent: { paddingTop: 8, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  invitation: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
  picture: { width: 200, height: 160 },
  here: { fontWeight: '700', textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: colors.velmoraTextGrey },
})
