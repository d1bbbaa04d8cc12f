import { t } from '../../texts/translator'
import { WebModule } from '../../ui/WebModule'

/** The site of the partner who pays wages early. */
export default function EwaContainer({ url }: { url: string }) {
  return (
    <WebModule
      title={t('ewa.header')}
      start={{ data: { url } }}
      firebase={{ sceneName: 'ewa_screen', className: 'EwaScreen', logEvent: 'view_ewa_screen' }}
      closeEvent="click_close_ewa"
    />
  )
}
