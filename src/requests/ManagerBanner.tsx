import { t } from '../texts/translator'
import type { ManagerDetails } from './ManagerDetails'
import { OnBehalfBanner } from './OnBehalfBanner'

/** Says for which manager the user acts; draws nothing while the user acts for nobody else. */
export function ManagerBanner({ manager }: { manager?: ManagerDetails }) {
  if (!manager) return null
  const userName = manager.user_name || manager.name || ''
  return <OnBehalfBanner managerName={t('common.on_behalf_of', { userName }).toUpperCase()} />
}
