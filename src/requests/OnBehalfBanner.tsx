import { t } from '../texts/translator'
import { HeaderStrip } from './HeaderStrip'
import type { ManagerDetails } from './ManagerDetails'

/** Says for which manager the user acts; draws nothing while the user acts for nobody else. */
export function OnBehalfBanner({ manager }: { manager?: ManagerDetails }) {
  if (!manager) return null
  const userName = manager.user_name || manager.name
  return <HeaderStrip text={t('common.on_behalf_of', { userName }).toUpperCase()} />
}
