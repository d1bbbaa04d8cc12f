import { t } from '../texts/translator'
import { HeaderStrip } from './HeaderStrip'
import { type ManagerDetails, nameOf } from './ManagerDetails'

/** Says for which manager the user acts; draws nothing while the user acts for nobody else. */
export function OnBehalfBanner({ manager }: { manager?: ManagerDetails }) {
  if (!manager) return null
  return <HeaderStrip text={t('common.on_behalf_of', { userName: nameOf(manager) }).toUpperCase()} />
}
