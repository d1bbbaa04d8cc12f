/*
 * Shows the insurance page from an address fetched on load, while a separate check of the user's
 * whereabouts can end the screen. Neither waits for the other, so the page may already be on its
 * way when the check says 'abroad'.
 */
import { useEffect, useEffectEvent } from 'react'

import { insuranceActionExecute } from '../../actions/insurance'
import { text } from '../../api/readers'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { tellMalaysiaOnly, useMalaysiaCheck } from '../../ui/useMalaysiaCheck'
import { WebModule } from '../../ui/WebModule'

/** The insurance partner's site, for users in Malaysia. */
export default function InsuranceContainer() {
  const scene = useScene()
  const { call } = useCall()
  const { body, ...start } = useLoad(() => call(insuranceActionExecute, 'get_insuranceHomepage'))
  const isAbroad = useMalaysiaCheck() === 'abroad'

  // The scene closes only after the message is done with, so the user learns why it goes away.
  const leave = useEffectEvent(async () => {
    await tellMalaysiaOnly()
    scene.close()
  })
  // Depends on isAbroad alone: an effect event sees the latest scene by itself and must not be
  // listed.
  useEffect(() => {
    if (isAbroad) void leave()
  }, [isAbroad])

  return (
    <WebModule
      title={t('accessibility.insurance')}
      // Its address stands beside the usual data.
      start={{ ...start, data: body && { url: text(body.url) } }}
      firebase={{ sceneName: 'insurance_screen', className: 'InsuranceScreen', logEvent: 'view_insurance_screen' }}
      closeEvent="click_close_insurance"
    />
  )
}
