/*
 * Shows the user's photo, name and e-mail above a QR code whose content comes from the server. The
 * reply passes through `asCodeContent`, so `code` ends up with either text to draw or a failure
 * with a way to retry. Once drawn, the code hands its drawing back through `setDrawing`; that
 * state both enables the share button and is what gets shared. A tap on the code opens the larger
 * one with the same content and photo.
 */
import { Suspense, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type Svg from 'react-native-svg'

import { companyActionExecute } from '../../../actions/company'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { bugsnagNotify } from '../../../platform/crashReports'
import { open } from '../../../platform/navigation'
import { shareDrawing } from '../../../platform/shareDrawing'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { IconButton } from '../../../ui/IconButton'
import { lazily } from '../../../ui/lazily'
import { LoadFailure } from '../../../ui/LoadFailure'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { Touchable } from '../../../ui/Touchable'
import { PHOTO, ProfilePhoto } from '../tab/ProfilePhoto'
import { asCodeContent } from './asCodeContent'

/**
 * The import sits in a function, so the QR library isn't loaded along with this module. The
 * `Suspense` around the code has no fallback: its place stays empty until then.
 */
const ProfileQRCode = lazily(() => import('./ProfileQRCode'))

/**
 * Also the least height of the box around the code, so that the card is already tall enough while
 * the content loads.
 */
const SIZE = 140

interface Props {
  nameText?: string
  emailText?: string
  /** Its address, or the photo itself; empty when the user has none. */
  profilePhoto?: string
}

/** The user's own QR code, for a colleague to scan. */
export default function YourQRCodeContainer({ nameText, emailText, profilePhoto = '' }: Props) {
  const { busy, call } = useCall()
  // A refused call keeps its own message. A successful one without usable content becomes a
  // failure here, so `code.data` is never something that the code can't hold.
  const code = useLoad(() => call(companyActionExecute, 'get_profileQR').then(asCodeContent))
  // State and not a ref, since the share button has to render again when the drawing arrives.
  const [drawing, setDrawing] = useState<Svg | null>(null)
  const profileQR = code.data

  async function onShare() {
    firebaseLogEvent('click_share_qr')
    // Sharing needs the drawn code and not just its content, hence the check. A failure is only
    // reported: the tap has been logged by then, and the button keeps working for another try.
    if (drawing) await shareDrawing(drawing, 'qr-code.png', t('profile.share_my_qr_code')).catch(bugsnagNotify)
  }

  return (
    <ScreenLayout
      headerText={t('profile.qr_code')}
      busy={busy}
      firebase={{ sceneName: 'qr_screen', className: 'QRScreen', logEvent: 'view_qr_screen' }}
    >
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <View style={styles.photo}>
              <ProfilePhoto uri={profilePhoto} />
            </View>
            <AppText textStyle={styles.name}>{nameText}</AppText>
            <AppText textStyle={styles.email}>{emailText}</AppText>
            <View style={styles.code}>
              {code.failure ? <LoadFailure message={code.failure} onRetry={code.reload} /> : null}
              {profileQR ? (
                <Touchable
                  role="button"
                  aria-label={t('profile.qr_code')}
                  onPress={() => {
                    firebaseLogEvent('click_zoom_qr')
                    // Hands over the decoded content, so the larger code needs no call of its own
                    // and can't differ from this one.
                    open('ZoomQRContainer', { profilePhoto, profileQR })
                  }}
                >
                  <Suspense>
                    <ProfileQRCode
                      content={profileQR}
                      size={SIZE}
                      photo={profilePhoto}
                      photoSize={30}
                      onDraw={setDrawing}
                    />
                  </Suspense>
                </Touchable>
              ) : null}
            </View>
          </View>
        </ScrollView>
        <IconButton
          buttonText={t('profile.share_my_code')}
          leftIconName="share"
          disabled={!drawing}
          onPress={onShare}
          customStyle={styles.share}
        />
      </View>
    </ScreenLayout>
  )
}

/**
 * The photo straddles the upper edge of the card. Its negative margin undoes the card's padding of
 * 20 and lifts it by half of `PHOTO`; `content` adds the same half on top, so that the lifted part
 * has room. Were `PHOTO` 80, the margin would be -60, the photo would stand 40 above the card, and
 * the top padding would be 64. Change these values together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.velmoraBackgroundGrey },
  content: { flexGrow: 1, justifyContent: 'center', padding: 24, paddingTop: 24 + PHOTO / 2 },
  card: {
    alignItems: 'center',
    gap: 4,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.velmoraWhite,
  },
  photo: { marginTop: -20 - PHOTO / 2, marginBottom: 8 },
  name: { maxWidth: '100%', fontWeight: '700', textAlign: 'center' },
  email: { maxWidth: '100%', fontSize: 14, textAlign: 'center', color: colors.velmoraTagFontGrey },
  code: { minHeight: SIZE, marginTop: 16, alignItems: 'center', justifyContent: 'center' },
  share: { margin: 20, backgroundColor: colors.velmoraCyanBlue },
})
