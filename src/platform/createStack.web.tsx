import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { changePageTitle } from './pageTitle'
import { SceneTitleContext } from './sceneTitle'
import { useKeptFocus } from './useKeptFocus'
import { useFocusWhile } from './useFocusWhile'

type Props = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
>

/** A page needs neither transitions nor headers: the screen on top covers the others, which keep their state. */
function PlainStack(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props)
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <Page key={key} isOnTop={index === state.index}>
          {descriptors[key]?.render()}
        </Page>
      ))}
    </NavigationContent>
  )
}

/** A scene that opens takes the focus once its name is known, so that a screen reader says where the user is now. */
function Page({ isOnTop, children }: { isOnTop: boolean; children: ReactNode }) {
  const page = useRef<View>(null)
  const [title, setTitle] = useState<string>()
  useFocusWhile(true, page, Boolean(title))
  useKeptFocus(isOnTop && Boolean(title), page)

  useEffect(() => {
    if (isOnTop) changePageTitle({ scene: title })
  }, [isOnTop, title])

  return (
    <View ref={page} role="main" aria-label={title} tabIndex={-1} style={[styles.screen, !isOnTop && styles.covered]}>
      <SceneTitleContext value={setTitle}>{children}</SceneTitleContext>
    </View>
  )
}

export const createStack = createNavigatorFactory(PlainStack)

/** Out of everybody's reach, but laid out: a long list would else be drawn anew when the user comes back to it. */
const hidden = { visibility: 'hidden', contentVisibility: 'hidden' }

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: 'white', outlineStyle: 'solid', outlineWidth: 0 },
  covered: { pointerEvents: 'none', ...hidden },
})
