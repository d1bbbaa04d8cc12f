import { Alert } from 'react-native'

/** The phone's own alert. Only its button closes it; resolves when it is tapped. */
export function showAlert(title: string, message: string, button: string): Promise<void> {
  return new Promise((resolve) => {
    Alert.alert(title, message, [{ text: button, onPress: () => resolve() }], { cancelable: false })
  })
}
