import { travelActionExecute } from '../../actions/travel'
import type { Id } from '../../api/byValue'
import { asRecord } from '../../api/replyShapes'
import type { Reply, useCall } from '../../api/useCall'
import { t } from '../../texts/translator'

interface TravelChoice {
  id: Id
  display_name: string
}

/** What the company offers to those who ask for a trip. */
export interface TravelSettings {
  travel_regions: TravelChoice[]
  travel_purposes: TravelChoice[]
  travel_training_codes: { id: Id; name: string }[]
  travel_mode_of_transports: TravelChoice[]
  /** Their names. */
  travel_hotels: string[]
}

/** Stands for a trip that is no training. */
export const NO_TRAINING = { id: '-', name: 'N/A' }

const asSettings = asRecord<TravelSettings>({
  travel_regions: [],
  travel_purposes: [],
  travel_training_codes: [],
  travel_mode_of_transports: [],
  travel_hotels: [],
})

/** A reply without them has failed: the form would drop all that was chosen before. */
export async function fetchTravelSettings(call: ReturnType<typeof useCall>['call']): Promise<Reply<TravelSettings>> {
  const reply = await call(travelActionExecute, 'get_travelSettings')
  const isEmpty = reply.ok && !Object(reply.data).travel_regions
  return isEmpty ? { ok: false, message: t('common.please_retry') } : asSettings(reply)
}
