/*
 * Takes one alert through a run of texts and compares what was announced: neither the repeated
 * text nor the empty one adds anything, but a text that returns after a blank is said again.
 */
import { render } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'

import { AlertText } from './AlertText'

it('is said aloud whenever it appears or changes, and not otherwise', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  const { rerender } = render(<AlertText text={false} />)
  for (const text of ['Wrong password', 'Wrong password', 'Locked', '', 'Wrong password'])
    rerender(<AlertText text={text} />)
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Wrong password', 'Locked', 'Wrong password'])
})
