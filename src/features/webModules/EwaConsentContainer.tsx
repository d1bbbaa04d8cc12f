/*
 * Asks for the user's consent and then moves on to the provider's page. useLoad fetches the
 * details, and its second callback goes straight on where consent was given before; otherwise
 * content shows the text with a tick box, and consent posts the answer. Both replies are read by
 * detailsOf, and both ways end in openProvider. When posting leads nowhere, reload starts again
 * from the details.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { ewaConsentActionExecute } from '../../actions/ewa'
import { flag, id, record, text } from '../../api/readers'
import { atHand, type Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { useScene } from '../../platform/navigation'
import { t, type TextKey } from '../../texts/translator'
import { AlertText } from '../../ui/AlertText'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { Heading } from '../../ui/Heading'
import { IconButton } from '../../ui/IconButton'
import { LoadFailure } from '../../ui/LoadFailure'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { TickBox } from '../../ui/TickBox'

/**
 * Reads the reply to posting as well, of which only redirect_link and message are used.
 */
const ewaConsent = record({
  is_user_consented: flag,
  provider_name: text,
  redirect_link: text,
  /** Whether the user has told all that the provider has to know. */
  is_required_fields_exists: flag,
  ewa_id: id,
  /** Why the user can't consent. */
  message: text,
})

/** The server says what the user needs to know also where it refuses. */
const detailsOf = ({ body }: Reply) => ewaConsent(body?.data)

/**
 * Also called for an ok reply that lacks what the page needs; that has no error message of its
 * own, hence the general text.
 */
const failureOf = (reply: Reply): string => (reply.ok ? t('common.please_retry') : reply.message)

/** Who wants part of the salary early agrees first that a partner may have the personal data. */
export default function EwaConsentContainer() {
  const scene = useScene()
  const { busy, isBusy, call } = useCall()
  // Kept apart from the loaded details, so a reload after a failed consent leaves the tick as it
  // was.
  const [isTicked, setIsTicked] = useState(false)
  // Whoever leaves the provider is done here, too.
  const openProvider = (url: string) => scene.replace('EwaContainer', { url })
  const { data, failure, reload } = useLoad(
    async () => {
      const reply = await call(ewaConsentActionExecute, 'get_EwaConsentDetails', {})
      const details = detailsOf(reply)
      const { is_user_consented, redirect_link, is_required_fields_exists, message } = details
      // Decides by content, not by reply.ok, whether there is something to show. With consent that
      // takes a link; without it, either the required fields or a message. Consent with an empty
      // link therefore ends as a failure.
      const leadsOn = is_user_consented ? redirect_link : is_required_fields_exists || message
      return leadsOn ? atHand(details) : { ok: false, message: failureOf(reply) }
    },
    ({ is_user_consented, redirect_link }) => {
      // The loader lets a consent through only with a link, so redirect_link isn't empty here.
      if (is_user_consented) openProvider(redirect_link)
    },
  )
  // With || an empty name falls back to the general one too, not just a missing one.
  const provider = data?.provider_name || t('ewa.unnamed_provider')
  const write = (key: TextKey) => t(key).replaceAll('PROVIDER_NAME', provider)

  async function consent(): Promise<void> {
    // Asks at the moment of the press. busy is the value of the last render, which a quick second
    // press could still find false.
    if (isBusy()) return
    const reply = await call(ewaConsentActionExecute, 'post_EwaConsent', { ewa_id: data?.ewa_id })
    const { redirect_link, message } = detailsOf(reply)
    // Both are needed: an ok reply without a link goes on to the notice and the reload.
    if (reply.ok && redirect_link) return openProvider(redirect_link)
    await notify(t('common.oops'), message || failureOf(reply))
    // The provider opens if it has arrived all the same; else the page may say what is missing.
    reload()
  }

  // Failure comes first, so the retry shows whatever details are held. With neither failure nor
  // details the page stays empty.
  function content() {
    if (failure) return <LoadFailure message={failure} onRetry={reload} />
    if (!data) return null
    // Seen only until the provider's scene has replaced this one.
    if (data.is_user_consented) {
      return <AppText textStyle={styles.text}>{`Redirecting to ${provider} site...`}</AppText>
    }
    // Without the required fields there is neither tick box nor button, only the message, which
    // the loader has made sure isn't empty.
    return (
      <>
        <Picture source={require('../../resources/assets/No_Internet.png')} style={styles.picture} />
        <Heading textStyle={styles.title}>{t('ewa.title')}</Heading>
        <AppText textStyle={styles.text}>{write('ewa.description')}</AppText>
        {data.is_required_fields_exists ? (
          <>
            <TickBox label={write('ewa.checkbox_text')} checked={isTicked} onChange={setIsTicked} />
            <IconButton
              buttonText={write('ewa.consent_button')}
              disabled={!isTicked}
              onPress={() => void consent()}
              customStyle={styles.button}
            />
          </>
        ) : (
          <AlertText text={data.message} textStyle={{ fontSize: 14, textAlign: 'center' }} />
        )}
      </>
    )
  }

  return (
    <ScreenLayout
      headerText={t('ewa.header')}
      busy={busy}
      firebase={{ sceneName: 'ewa_consent_screen', className: 'EwaConsentScreen', logEvent: 'view_ewa_consent_screen' }}
    >
      <ScrollView contentContainerStyle={styles.page}>{content()}</ScrollView>
    </ScreenLayout>
  )
}

/**
 * flexGrow lets a short page fill the scroll view, so that it can be centred; a longer one still
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  picture: { width: 180, height: 160 },
  title: { fontSize: 18, fontWeight: '700', textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: colors.velmoraTextGrey },
  button: { alignSelf: 'stretch' },
})
