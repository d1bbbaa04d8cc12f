/*
 * Fetches a list of web pages and shows them one at a time with a progress bar, driven by the
 * single counter `step`. Going past the last page shows a closing view, from which the user can
 * start again or leave for the navigation bar. Title, progress, home button and event names are
 * all derived from `step` and the number of pages, so no other state has to be kept in line.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { orientationActionExecute } from '../../actions/orientation'
import { list, record, text } from '../../api/readers'
import { bodyAs } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { reset, useScene } from '../../platform/navigation'
import { catchSecondTap } from '../../platform/taps'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { EmbeddedWebView } from '../../ui/EmbeddedWebView'
import { EmptyState } from '../../ui/EmptyState'
import { LoadFailure } from '../../ui/LoadFailure'
import { Picture } from '../../ui/Picture'
import { ProgressBar } from '../../ui/ProgressBar'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useBranding } from '../../ui/useBranding'
import { useIsBranded } from '../../ui/useIsBranded'

const orientation = record({ pages: list(record({ display_name: text, url: text })) })

/** Leads a newcomer through the company's pages, one after the other. */
export default function OnboardingModulesContainer() {
  const scene = useScene()
  const { busy, call } = useCall()
  const { data, failure, reload } = useLoad(() =>
    call(orientationActionExecute, 'get_orientation_pages').then(bodyAs(orientation)),
  )
  const branding = useBranding()
  const isBranded = useIsBranded()
  /** Counts from 1. The step after the last page is the end. */
  const [step, setStep] = useState(1)

  // Zero both while loading and for an empty list; `content` tells the two apart by looking at
  // `data` first.
  const total = data?.pages.length ?? 0
  // Undefined while loading, for an empty list and on the closing step. With 3 pages, step 3 reads
  // index 2 and step 4 finds nothing.
  const page = data?.pages[step - 1]

  // The next page has its button at the same place, and after the last one comes the way out.
  useEffect(catchSecondTap, [step])

  // Logs the step being entered, not the one being left: with 3 pages, leaving step 2 logs
  // `click_next_onboarding_3_3`, and leaving step 3 logs the completed view. The button exists
  // only while there is a page, so `step` stops at `total + 1`.
  function goNext() {
    firebaseLogEvent(step < total ? `click_next_onboarding_${step + 1}_${total}` : 'view_completed_onboarding_screen')
    setStep(step + 1)
  }

  // On the first step there is nothing earlier to show, so the scene closes, which also covers a
  // failed or unfinished load. From the closing view, step 4 of 3 pages, it returns to the last
  // page and logs `click_back_onboarding_3_3`.
  function goBack() {
    if (step === 1) return scene.close()
    firebaseLogEvent(`click_back_onboarding_${step - 1}_${total}`)
    setStep(step - 1)
  }

  function leave(event: string) {
    firebaseLogEvent(event)
    reset('navigationBar')
  }

  function viewAgain() {
    firebaseLogEvent('click_view_again_onboarding')
    setStep(1)
  }

  // Offered from the second page on, and not on the closing view, which has its own way out.
  const home = {
    label: t('nav_bar.home'),
    iconName: 'home',
    onPress: () => leave(`click_home_onboarding_${step}_${total}`),
  } as const

  // The order of the checks matters. An empty list also has no `page`, so it must be caught before
  // the test that shows the closing view, or a newcomer without pages would be told that they are
  // done.
  function content() {
    if (failure) return <LoadFailure message={failure} onRetry={reload} />
    if (!data) return null
    if (total === 0) return <EmptyState />
    if (!page) {
      return (
        <>
          <Done />
          <BottomButtonBar
            buttons={[
              { text: t('onboarding.view_again'), outlined: true, color: colors.velmoraBlack, onPress: viewAgain },
              { text: t('common.done'), iconName: 'tick', onPress: () => leave('click_done_onboarding') },
            ]}
          />
        </>
      )
    }
    // The bar counts the page on show as reached: page 1 of 4 gives 25, and the last page gives
    // 100.
    return (
      <>
        <View style={styles.progress}>
          <AppText textStyle={styles.count}>
            {step}/{total}
          </AppText>
          <ProgressBar
            percentage={(step * 100) / total}
            color={isBranded ? branding?.brand_color : undefined}
            style={styles.bar}
          />
        </View>
        <EmbeddedWebView webViewSource={page.url} />
        <BottomButtonBar buttons={[{ text: t('common.next'), onPress: goNext }]} />
      </>
    )
  }

  return (
    <ScreenLayout
      headerText={page?.display_name ?? t('onboarding.orientation')}
      onBack={goBack}
      actions={page && step > 1 ? [home] : []}
      busy={busy}
    >
      {content()}
    </ScreenLayout>
  )
}

const Done = () => (
  <ScrollView contentContainerStyle={styles.done}>
    <Picture source={require('../../resources/assets/onboarding-done.png')} size={150} />
    <AppText textStyle={styles.heading}>{t('onboarding.you_are_done')}</AppText>
    <AppText textStyle={styles.description}>{t('onboarding.onboarding_completed')}</AppText>
  </ScrollView>
)

const styles = StyleSheet.create({
  progress: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  count: { fontSize: 18, fontWeight: '600' },
  bar: { flex: 1, height: 12 },
  done: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  heading: { fontSize: 18, fontWeight: '700', textAlign: 'center' },
  description: { textAlign: 'center', color: colors.velmoraTagFontGrey },
})
