/*
 * Puts the profile together from its header, name card and menu. `useProfilePhoto` holds the photo
 * for all of them: the same `photo` goes to the header and the name card, so a change reaches
 * both, and `change` receives the source that the user picks.
 */
import { StyleSheet, View } from 'react-native'

import { InertView } from '../../../platform/InertView'
import { LoadingOverlay } from '../../../ui/LoadingOverlay'
import { useScreenView } from '../../../ui/useScreenView'
import { ChangePhotoButton } from './ChangePhotoButton'
import { ProfileHeader } from './ProfileHeader'
import { ProfileMenu } from './ProfileMenu'
import { ProfileNameCard } from './ProfileNameCard'
import { ProfilePhoto } from './ProfilePhoto'
import { useProfilePhoto } from './useProfilePhoto'

/** Who the user is, and the way to all that the company keeps about them: a tab, or a screen with a way back. */
export default function ProfileContainer({ onBack }: { onBack?: () => void }) {
  // While `busy`, all the content is inert, so no second change can start. The overlay stands
  // outside `InertView` and after it, and so lies on top.
  const { photo, busy, change } = useProfilePhoto()
  useScreenView({ sceneName: 'my_profile_screen', className: 'MyProfileScreen', logEvent: 'view_my_profile' })

  return (
    <View style={styles.page}>
      <InertView inert={busy} style={styles.page}>
        <ProfileHeader onBack={onBack}>
          <View>
            <ProfilePhoto uri={photo} />
            <ChangePhotoButton onChoose={change} />
          </View>
        </ProfileHeader>
        <ProfileNameCard profilePhoto={photo} />
        <ProfileMenu />
      </InertView>
      {busy ? <LoadingOverlay /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
