import { Suspense } from 'react'

import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { lazily } from '../../../ui/lazily'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useHeaderColors } from '../../../ui/useHeaderColors'

const ProfileContainer = lazily(() => import('./ProfileContainer'))

/** The profile above another screen, with a way back to it. */
export default function ProfileScene() {
  const { close } = useScene()
  const { background } = useHeaderColors()
  return (
    <ScreenLayout disableHeader headerText={t('profile.my_profile')} statusBarColor={background}>
      <Suspense>
        <ProfileContainer onBack={close} />
      </Suspense>
    </ScreenLayout>
  )
}
