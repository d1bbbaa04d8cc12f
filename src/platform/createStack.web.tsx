import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import './arrowKeys'
import './keepFocus'
import { changePageTitle } from './pageTitle'
import './pressKeys'
import { SceneTitleContext } from './sceneTitle'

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

/** Its name is what a screen reader says when it opens, or when the user comes back to it. */
function Page({ isOnTop, children }: { isOnTop: boolean; children: ReactNode }) {
  const [title, setTitle] = useState<string>()

  useEffect(() => {
    if (isOnTop) changePageTitle({ scene: title })
  }, [isOnTop, title])

  return (
    <View role="main" aria-label={title} style={[styles.screen, !isOnTop && styles.covered]}>
      <SceneTitleContext value={setTitle}>{children}</SceneTitleContext>
    </View>
  )
}

export const createStack = createNavigatorFactory(PlainStack)

/** Out of everybody's reach, but laid out: a long list would else be drawn anew when the user comes back to it. */
const hidden = { visibility: 'hidden', contentVisibility: 'hidden' }

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  covered: { pointerEvents: 'none', ...hidden },
})
