import { Alert, Platform } from 'react-native'

/** Android cuts a title after its second line, which a small phone reaches with about so many characters. */
const LONGEST_TITLE = 50

/** The phone's own alert. Only its buttons close it, whatever opens below; yields the one that is tapped. */
export function showAlert(title: string, message: string, ...buttons: string[]): Promise<string> {
  const isCut = Platform.OS === 'android' && title.length > LONGEST_TITLE
  const texts = isCut ? (['', [title, message].filter(Boolean).join('\n\n')] as const) : ([title, message] as const)
  return new Promise((resolve) => {
    const choices = buttons.map((text) => ({ text, onPress: () => resolve(text) }))
    // Android takes an alert away when another one comes. Whatever waits for its answer would never go on.
    Alert.alert(...texts, choices, { cancelable: false, onDismiss: () => resolve('') })
  })
}
