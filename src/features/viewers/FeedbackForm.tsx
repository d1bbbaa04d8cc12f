/*
 * Shows the page that the configuration names as FEEDBACK_FORM in an embedded web view, under a
 * translated title.
 */
import { FEEDBACK_FORM } from '../../platform/configuration'
import { t } from '../../texts/translator'
import { EmbeddedWebView } from '../../ui/EmbeddedWebView'
import { ScreenLayout } from '../../ui/ScreenLayout'

export default function FeedbackForm() {
  return (
    <ScreenLayout headerText={t('drawer.feedback')}>
      <EmbeddedWebView webViewSource={FEEDBACK_FORM} />
    </ScreenLayout>
  )
}
