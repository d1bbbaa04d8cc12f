import type { StoreAction } from '../api/createController'
import { fromData, fromReply, replyText } from './replyFields'
import type { Change, Rule } from './slice'

/** The fields that hold what came, unread. */
type Unread<State> = { [Field in keyof State]: unknown extends State[Field] ? Field : never }[keyof State]

/** The reply's `data`, or what the path leads to inside it, becomes the field. */
export const data = <State>(field: Unread<State>, ...path: string[]): Rule<State> => ({
  success: (action) => ({ [field]: fromData(action, ...path) }) as Partial<State>,
})

export const noPage = { paginationDetails: {} as unknown }

/** One page of a list takes the place of the page before it, whichever list that was of. */
export const page =
  <State extends typeof noPage>(list: Unread<State>, message: keyof State): Change<State> =>
  (action) =>
    ({
      [list]: fromData(action),
      [message]: action.response?.message || '',
      paginationDetails: action.response?.pagination ?? {},
    }) as Partial<State>

export const noOutcome = { error: false, errorMsg: '' as unknown }

export const refused = (action: StoreAction) => ({ error: true, errorMsg: replyText(action) })

/** Whether the server accepted what the user sent. */
export const outcome = { success: () => ({ error: false }), fail: refused }

/** The same, with what the server says to it. */
export const saved = (successText: (action: StoreAction) => unknown) => ({
  success: (action: StoreAction) => ({ error: false, successMsg: successText(action) }),
  fail: refused,
})

/** The fields that hold one section of a profile. */
interface Section<State> {
  data: keyof State
  isEditable?: keyof State
  customFields: keyof State
  failed: keyof State
  message: keyof State
}

/** One section of a profile was read. `afterFailure` is what else changes when it couldn't be. */
export function section<State>(fields: Section<State>, afterFailure: NoInfer<Partial<State>> = {}): Rule<State> {
  const editable = (action: StoreAction) =>
    fields.isEditable === undefined ? {} : { [fields.isEditable]: fromReply(action, 'is_editable') }
  return {
    success: (action) =>
      ({
        ...editable(action),
        [fields.data]: fromData(action),
        [fields.customFields]: fromReply(action, 'custom_fields'),
        [fields.failed]: false,
        [fields.message]: '',
      }) as Partial<State>,
    fail: (action) =>
      ({
        ...editable(action),
        ...afterFailure,
        [fields.failed]: true,
        [fields.message]: replyText(action),
      }) as Partial<State>,
  }
}
