import { readPosition } from '../../platform/position'
import { PositionError } from '../../platform/PositionError'
import type { Sender } from '../../platform/WebView'
import { t } from '../../texts/translator'

const reading = { highAccuracy: true, timeout: 20000 }

/**
 * Runs in the module's pages: whoever asks there for the device's position asks the application. Answers come in the
 * order of the questions, on the window or on the document, as the platform has it.
 */
export const getGeoLocationJS = `(function () {
  var waiting = []
  function hear(message) {
    var answer = {}
    try { answer = JSON.parse(message.data) } catch (error) {}
    if (answer.event !== 'currentPosition' && answer.event !== 'currentPositionError') return
    var question = waiting.shift()
    var tell = question && question[answer.event]
    if (tell) tell(answer.data)
  }
  window.addEventListener('message', hear)
  document.addEventListener('message', hear)
  navigator.geolocation.getCurrentPosition = function (success, failure, options) {
    waiting.push({ currentPosition: success, currentPositionError: failure })
    window.ReactNativeWebView.postMessage(JSON.stringify({ event: 'getCurrentPosition', options: options }))
  }
})()
true`

function failureOf(error: unknown) {
  const { code, message } = Object(error) as PositionError
  return code === PositionError.REFUSED
    ? { code: '01', message: t('timetracking.clockin_not_in_range_description') }
    : { code, message }
}

/** Answers a page that asks where the device is, and no other message. */
export async function answerPosition(message: unknown, { answer }: Sender): Promise<void> {
  if (Object(message).event !== 'getCurrentPosition') return
  try {
    answer(JSON.stringify({ event: 'currentPosition', data: await readPosition(reading) }))
  } catch (error) {
    answer(JSON.stringify({ event: 'currentPositionError', data: failureOf(error) }))
  }
}
