/*
 * Draws the QR code at 260 from its props alone, with no call to the server. The whole page is one
 * button that logs the tap and closes the scene. Without `profileQR`, the code holds a translated
 * text instead.
 */
import { Suspense } from 'react'
import { StyleSheet } from 'react-native'

import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { lazily } from '../../../ui/lazily'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { Touchable } from '../../../ui/Touchable'

/**
 * The photo takes about a fifth of the width, 50 of 260, much like 30 of 140 on the screen before.
 * A larger share would cover more of the code and make it harder to scan.
 */
const ProfileQRCode = lazily(() => import('./ProfileQRCode'))

interface Props {
  profilePhoto?: string
  /** What the code holds. */
  profileQR?: string
}

/** The user's QR code as large as the screen lets it be. A tap anywhere leads back. */
export default function ZoomQRContainer({ profilePhoto, profileQR = t('profile.qr_text') }: Props) {
  const { close } = useScene()
  return (
    <ScreenLayout disableHeader headerText={t('profile.qr_code')}>
      <Touchable
        role="button"
        aria-label={t('accessibility.back')}
        onPress={() => {
          firebaseLogEvent('click_back_zoom_qr')
          close()
        }}
        style={styles.page}
      >
        <Suspense>
          <ProfileQRCode content={profileQR} size={260} photo={profilePhoto} photoSize={50} />
        </Suspense>
      </Touchable>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
