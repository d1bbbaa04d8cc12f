import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { WebModule } from '../../ui/WebModule'

/** The site of the partner who pays wages early. */
export default function EwaContainer({ url }: { url: string }) {
  const scene = useScene()
  // The consent was given: that screen only fetches another address.
  const reload = () => scene.replace('EwaConsentContainer')
  return (
    <WebModule
      title={t('ewa.header')}
      start={{ data: { url }, isCurrent: true, reload }}
      firebase={{ sceneName: 'ewa_screen', className: 'EwaScreen', logEvent: 'view_ewa_screen' }}
      closeEvent="click_close_ewa"
    />
  )
}
