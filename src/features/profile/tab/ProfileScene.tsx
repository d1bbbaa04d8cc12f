/*
 * Wraps the profile in a screen layout without its header, hands it the scene's close as the way
 * back, and colours the status bar with the background from useHeaderColors.
 */
import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useHeaderColors } from '../../../ui/useHeaderColors'
import ProfileContainer from './ProfileContainer'

/** The profile above another screen, with a way back to it. */
export default function ProfileScene() {
  const { close } = useScene()
  const { background } = useHeaderColors()
  return (
    <ScreenLayout disableHeader headerText={t('profile.my_profile')} statusBarColor={background}>
      <ProfileContainer onBack={close} />
    </ScreenLayout>
  )
}
