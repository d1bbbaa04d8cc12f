import type { Id } from '../../api/byValue'
import { asRecord } from '../../api/replyShapes'
import type { Reply } from '../../api/useCall'
import { t } from '../../texts/translator'

export interface TravelChoice {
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

const asSettings = asRecord<TravelSettings>({
  travel_regions: [],
  travel_purposes: [],
  travel_training_codes: [],
  travel_mode_of_transports: [],
  travel_hotels: [],
})

/**
 * `call(travelActionExecute, 'get_travelSettings').then(asTravelSettings)`. A reply without them has failed: the form
 * would drop all that was chosen before.
 */
export const asTravelSettings = (reply: Reply): Reply<TravelSettings> =>
  reply.ok && !Object(reply.data).travel_regions ? { ok: false, message: t('common.please_retry') } : asSettings(reply)
