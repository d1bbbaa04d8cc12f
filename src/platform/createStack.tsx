/** Draws a stack of screens with the phone's own transitions. */
export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack'
