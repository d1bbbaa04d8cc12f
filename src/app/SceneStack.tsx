import { NavigationContainer } from '@react-navigation/native'
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { createElement, Suspense, useState } from 'react'

// Has Escape close the scene on top in a browser.
import '../platform/backButton'
import { createStack } from '../platform/createStack'
import { type Entry, navigator, ROUTE, type SceneKey } from '../platform/navigation'
import { colors } from '../ui/colors'
import { SceneBoundary } from './SceneBoundary'
import { forgetScene, sceneComponent } from './scenes'

type Routes = Record<typeof ROUTE, Entry>
const Stack = createStack<Routes>()

function Scene({ route }: NativeStackScreenProps<Routes, typeof ROUTE>) {
  const { scene, props } = route.params
  return (
    <SceneBoundary onRetry={() => forgetScene(scene)}>
      <Suspense>{createElement(sceneComponent(scene), props)}</Suspense>
    </SceneBoundary>
  )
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
  return (
    <NavigationContainer ref={navigator} initialState={initialState} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={screenOptions}>
        <Stack.Screen name={ROUTE} component={Scene} initialParams={{ scene: first }} />
      </Stack.Navigator>
    </NavigationContainer>
  )
}
