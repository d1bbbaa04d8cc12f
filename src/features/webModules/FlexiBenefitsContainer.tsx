/*
 * Fetches the address of the benefits site on load and hands the whole load to WebModule, which
 * shows the page. The reply is read as a record with one text, url. An address from a push message
 * goes beside it as linkedUrl, and only where isDeepLink is set; the call is made either way.
 */
import { flexiBenefitsActionExecute } from '../../actions/flexiBenefits'
import { record, text } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { t } from '../../texts/translator'
import { WebModule } from '../../ui/WebModule'

/** A push message opens it with a page of its own. */
export default function FlexiBenefitsContainer({ isDeepLink, url }: { isDeepLink?: boolean; url?: string }) {
  const { call } = useCall()
  const start = useLoad(() =>
    call(flexiBenefitsActionExecute, 'get_flexi_benefits_url').then(as(record({ url: text }))),
  )
  return (
    <WebModule
      title={t('accessibility.flexi_benefits')}
      start={start}
      linkedUrl={isDeepLink ? url : undefined}
      firebase={{
        sceneName: 'flexi_benefits_screen',
        className: 'FlexiBenefitsScreen',
        logEvent: 'view_flexi_benefits_screen',
      }}
      closeEvent="click_close_flexi_benefits"
    />
  )
}
