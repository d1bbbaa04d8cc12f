/*
 * Shows the key of the scene that the navigation holds as current, centred in the shared layout.
 */
import { View } from 'react-native'

import { current } from '../platform/navigation'
import { AppText } from '../ui/AppText'
import { ScreenLayout } from '../ui/ScreenLayout'

/** Stands in for every scene that isn't built yet. */
export default function UnbuiltScene() {
  // One component serves many keys, so it asks the navigation which was opened.
  const scene = current()?.scene
  return (
    <ScreenLayout headerText="Tavlo">
      <View style={{ flex: 1, justifyContent: 'center', padding: 24 }}>
        <AppText textStyle={{ textAlign: 'center' }}>{scene}</AppText>
      </View>
    </ScreenLayout>
  )
}
