/*
 * Submits one form twice with the same reply and checks the note on the second question: it warns
 * of an earlier attempt unless that one surely came to nothing.
 */
import { renderHook } from '@testing-library/react-native'
import { Alert } from 'react-native'

import { notSent, type Reply } from '../api/reply'
import { t } from '../texts/translator'
import { hostDialogs } from '../ui/dialogs'
import { useSubmission } from './useSubmission'

// The last column says whether the first attempt may have arrived. A status of 400 rules it out,
// 500 doesn't.
test.each<[string, Reply, boolean]>([
  ['is refused', { ok: false, body: { status: 400 }, message: '' }, false],
  ['meets an error of the server', { ok: false, body: { status: 500 }, message: '' }, true],
  ['gets no reply', { ok: false, message: '' }, true],
  ['has not left the device', notSent(), false],
])('a form without drafts whose request %s', async (_, reply, mayBeSent) => {
  // Presses the first button at once, so that no alert holds up the submission.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.())
  const notes: (string | undefined)[] = []
  hostDialogs((dialog) => {
    notes.push(dialog.note)
    if (dialog.kind === 'question') dialog.answer(true)
  })
  const { result } = renderHook(() => useSubmission((work) => work))
  const submit = () =>
    result.current({
      question: 'Send it?',
      events: { ask: '', refuse: '', send: '' },
      findFaults: () => [],
      send: async () => reply,
      refusalTitle: '',
      done: '',
      home: 'WorkflowModuleHomeContainer',
      openList: () => {},
    })
  await submit()
  await submit()
  // The first question has no note, as nothing was sent before it.
  expect(notes).toEqual([undefined, mayBeSent ? t('common.sent_before') : undefined])
})
