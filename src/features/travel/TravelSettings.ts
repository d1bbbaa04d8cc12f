import { travelActionExecute } from '../../actions/travel'
import { id, list, record, text, type ValueOf } from '../../api/readers'
import { as, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { t } from '../../texts/translator'

const choices = list(record({ id, display_name: text }))

/** What the company offers to those who ask for a trip. */
export const travelSettings = record({
  travel_regions: choices,
  travel_purposes: choices,
  travel_training_codes: list(record({ id, name: text })),
  travel_mode_of_transports: choices,
  /** Their names. */
  travel_hotels: list(text),
})
export type TravelSettings = ValueOf<typeof travelSettings>

/** Stands for a trip that is no training. */
export const NO_TRAINING = { id: '-', name: 'N/A' }

/** A reply without any list has failed: the form would drop all that was chosen before. */
export async function fetchTravelSettings(call: Call): Promise<Reply<TravelSettings>> {
  const reply = await call(travelActionExecute, 'get_travelSettings')
  const isEmpty = reply.ok && !Object.values(Object(reply.data)).some(Array.isArray)
  return isEmpty ? { ok: false, message: t('common.please_retry') } : as(travelSettings)(reply)
}
