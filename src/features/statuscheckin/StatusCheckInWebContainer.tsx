/*
 * Hands a WebModule the start address that the server names, along with the address from a message
 * if the scene was opened by one.
 */
import { otherActionExecute } from '../../actions/other'
import { record, text } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { t } from '../../texts/translator'
import { WebModule } from '../../ui/WebModule'

/** The web application for status check-ins, at the page that a message names. */
export default function StatusCheckInWebContainer({ isDeepLink, url }: { isDeepLink?: boolean; url?: string }) {
  const { call } = useCall()
  // The whole load goes to WebModule, not just its url. The url among the props counts only when
  // isDeepLink is set.
  const start = useLoad(() => call(otherActionExecute, 'get_checkinURL').then(as(record({ url: text }))))
  return (
    <WebModule
      title={t('space.check_ins')}
      start={start}
      linkedUrl={isDeepLink ? url : undefined}
      isShutUntilLinked
      firebase={{ sceneName: 'status_check_in', className: 'StatusCheckinScreen', logEvent: 'view_status_check_in' }}
      closeEvent="click_close_status_check_in"
    />
  )
}
