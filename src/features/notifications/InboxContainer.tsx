import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { ScreenLayout } from '../../ui/ScreenLayout'
import NotificationsContainer from './NotificationsContainer'

/** The inbox above another screen, which may hold something that was typed: the way back leads there. */
export default function InboxContainer() {
  const { close } = useScene()
  return (
    <ScreenLayout disableHeader title={t('notification.title')}>
      <NotificationsContainer onBack={close} />
    </ScreenLayout>
  )
}
