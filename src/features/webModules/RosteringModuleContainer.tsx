import { useEffect } from 'react'

import { rosteringActionExecute } from '../../actions/rostering'
import { record, text } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { device } from '../../platform/device'
import { getLocationPermission } from '../../platform/position'
import { answerPosition, getGeoLocationJS } from './positionBridge'
import { t } from '../../texts/translator'
import { WebModule } from '../../ui/WebModule'

/** Rosters and shifts, into which the user clocks at the workplace. A push message opens it with a page of its own. */
export default function RosteringModuleContainer({ isDeepLink, url }: { isDeepLink?: boolean; url?: string }) {
  const { call } = useCall()
  const start = useLoad(() =>
    call(rosteringActionExecute, 'get_rosteringURL', { queryString: `curr_timezone=${device.timeZone}` }).then(
      as(record({ url: text })),
    ),
  )

  // Asked now, so that the question doesn't come in the middle of clocking in.
  useEffect(() => {
    void getLocationPermission()
  }, [])

  return (
    <WebModule
      title={t('accessibility.rostering')}
      start={start}
      linkedUrl={isDeepLink ? url : undefined}
      firebase={{ sceneName: 'rostering_screen', className: 'RosteringScreen', logEvent: 'view_rostering_screen' }}
      closeEvent="click_close_rostering"
      injectedJavaScript={getGeoLocationJS}
      onMessage={(message, sender) => void answerPosition(message, sender)}
    />
  )
}
