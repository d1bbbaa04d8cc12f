import { NavigationContainer } from '@react-navigation/native'
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Suspense, useEffect, useState } from 'react'
import { View } from 'react-native'

// Has a browser's back button and Escape close the scene on top.
import '../platform/backButton'
import { createStack } from '../platform/createStack'
import { type Entry, navigator, onStackChange, ROUTE, type SceneKey } from '../platform/navigation'
import { catchSecondTap, noteTap } from '../platform/taps'
import { colors } from '../ui/colors'
import { LoadingOverlay } from '../ui/LoadingOverlay'
import { SecondTapShield } from '../ui/SecondTapShield'
import { SceneBoundary } from './SceneBoundary'
import { loadScene, sceneComponent } from './scenes'

type Routes = Record<typeof ROUTE, Entry>
const Stack = createStack<Routes>()

function Scene({ route }: NativeStackScreenProps<Routes, typeof ROUTE>) {
  return (
    <SceneBoundary scene={route.params.scene}>
      <Suspense fallback={<Waiting />}>
        <Content {...route.params} />
      </Suspense>
    </SceneBoundary>
  )
}

/** A component of its own, so that the overlay's code runs only when a scene has to be waited for. */
const Waiting = () => <LoadingOverlay />

/** Shows a scene as soon as its code is here. React's own way, `lazy`, would hold it back for 300 ms. */
function Content({ scene, props }: Entry) {
  const [Loaded, setLoaded] = useState(() => sceneComponent(scene))

  useEffect(() => {
    if (Loaded) return
    loadScene(scene)
      .then((component) => setLoaded(() => component))
      .catch((error) =>
        // Raised while React draws, so that the boundary around the scene hears of it.
        setLoaded(() => {
          throw error
        }),
      )
  }, [Loaded, scene])

  return Loaded ? <Loaded given={props} /> : <Waiting />
}

const screenOptions = {
  headerShown: false,
  gestureEnabled: false,
  contentStyle: { backgroundColor: colors.velmoraWhite },
}

/**
 * The navigation stack. One that takes the place of another, as when the language changes, opens where that one was.
 */
export function SceneStack({ first }: { first: SceneKey }) {
  const [initialState] = useState(() => (navigator.isReady() ? navigator.getRootState() : undefined))
  useEffect(() => onStackChange(catchSecondTap), [])
  return (
    <View style={{ flex: 1 }} onStartShouldSetResponderCapture={noteTap}>
      <NavigationContainer ref={navigator} initialState={initialState} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={screenOptions}>
          <Stack.Screen name={ROUTE} component={Scene} initialParams={{ scene: first }} />
        </Stack.Navigator>
      </NavigationContainer>
      <SecondTapShield />
    </View>
  )
}
