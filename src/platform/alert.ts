import { Alert, AppState, Platform } from 'react-native'

import { onReturn } from './onReturn'
import { catchSecondTapAnywhere, SECOND_TAP } from './taps'

/** Android cuts a title after its second line, which a small phone reaches with about so many characters. */
const LONGEST_TITLE = 50

/** Settles when the next alert may come. The second of two quick taps would answer one that came at once. */
let turn: Promise<unknown> = Promise.resolve()

/**
 * The phone's own alert, one after the other. Only its buttons close it, whatever opens below; yields the one that is
 * tapped.
 */
export function showAlert(title: string, message: string, ...buttons: string[]): Promise<string> {
  const isCut = Platform.OS === 'android' && title.length > LONGEST_TITLE
  const texts = isCut ? (['', [title, message].filter(Boolean).join('\n\n')] as const) : ([title, message] as const)
  const ask = () =>
    new Promise<string>((resolve) => {
      const answerWith = (text: string) => () => {
        catchSecondTapAnywhere()
        resolve(text)
      }
      const choices = buttons.map((text) => ({ text, onPress: answerWith(text) }))
      const show = () => Alert.alert(...texts, choices)
      if (Platform.OS === 'ios') return show()
      // Android drops an alert of an application that isn't in front, and doesn't say so. One that stands is replaced, but of
      // two that come at once both stay.
      if (AppState.currentState !== 'background') show()
      void answer.then(onReturn(show))
    })
  const answer: Promise<string> = turn.then(ask)
  turn = answer.then(() => new Promise((resolve) => setTimeout(resolve, SECOND_TAP)))
  return answer
}
