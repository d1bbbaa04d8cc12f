import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'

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
        <View key={key} style={[styles.screen, index < state.index && styles.covered]}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </NavigationContent>
  )
}

export const createStack = createNavigatorFactory(PlainStack)

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  covered: { display: 'none' },
})
