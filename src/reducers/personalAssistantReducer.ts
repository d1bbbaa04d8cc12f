/*
 * Keeps the managers listed under `personal_assistant_managers` in the reply's `data`.
 */
import { data } from './rules'
import { slice } from './slice'

export const personalAssistantReducer = slice(
  { managerList: [] as unknown },
  { PERSONAL_ASSISTANT_GET_MANAGERS: data('managerList', 'personal_assistant_managers') },
)
