import { flag, id, maybe, record, text, type ValueOf } from '../../api/readers'
import { followsRecords, recordsChanged } from '../../api/recordChanges'
import { AppConfig } from '../../platform/configuration'
import { holdsInput } from '../../platform/heldInput'
import {
  current,
  findEntry,
  isCurrent,
  isSignedIn,
  open,
  refresh,
  type SceneKey,
  type SceneProps,
  startAnew,
} from '../../platform/navigation'
import { requestContext, type RequestKind } from '../../requests/RequestListContext'
import { claimSummaryOf } from '../expenses/requests/claimSummaryOf'
import type { NotificationItem } from './inbox'

/** What some links need besides. */
const details = record({
  id: maybe(id),
  url: maybe(text),
  display_name: maybe(text),
  is_group_expense: flag,
  expense_type_id: maybe(id),
  document_id: maybe(id),
  folder_id: maybe(id),
  is_custom: flag,
  attachment: maybe(text),
  attachment_type: maybe(id),
})

interface Link {
  kind?: RequestKind
  id: string
  /** Nothing when it is missing or can't be read. */
  info?: ValueOf<typeof details>
}

type Target = { [Key in SceneKey]: { scene: Key; props?: SceneProps[Key] } }[SceneKey] & {
  /** Where the record itself shows, if the scene only leads there. */
  record?: Target
}

/** Links number the kinds in another order than the lists do. */
const KINDS: Record<string, RequestKind> = { 1: 'my_requests', 2: 'withdrawn_request', 3: 'team_requests' }

function expense({ kind, id, info }: Link): Target | null | undefined {
  if (!kind || !info) return
  const scene = claimSummaryOf(info.expense_type_id, info.is_group_expense)
  return scene ? { scene, props: { requestId: id, expense_request_type: requestContext('expense', kind) } } : null
}

/**
 * The scene that a link opens, by its first word. Null opens nothing; undefined, where the link says too little, the
 * inbox.
 */
const TARGETS: Record<string, (link: Link) => Target | null | undefined> = {
  leave: ({ kind, id }) =>
    kind && {
      scene: 'LeaveModuleSummaryContainer',
      props: { leaveRequestID: id, leave_request_type: requestContext('leaves', kind) },
    },
  travel: ({ kind, id }) =>
    kind && {
      scene: 'TravelSummaryContainer',
      props: { requestId: id, travel_request_type: requestContext('travels', kind) },
    },
  expense,
  document: ({ info }) =>
    info && {
      scene: 'DocumentViewContainer',
      props: {
        isDeepLink: true,
        documentData: { document_id: info.document_id, folder_id: info.folder_id, is_custom: info.is_custom },
      },
    },
  checklist: ({ id }) => ({ scene: 'ChecklistItemsContainer', props: { isDeepLink: true, id } }),
  case: ({ info }) =>
    info && {
      scene: 'CaseManagementHomeContainer',
      props: { isDeepLink: true, caseId: info.id },
      record: { scene: 'CaseManagementDetailContainer', props: { caseId: info.id ?? '' } },
    },
  status_checkin: ({ info }) => info && { scene: 'StatusCheckinContainer', props: { isDeepLink: true, url: info.url } },
  saleskit: ({ info }) =>
    info && {
      scene: 'SalesKitDetailContainer',
      props: { isDeepLink: true, id: info.id, attachment: info.attachment, attachment_type: info.attachment_type },
    },
  calendar: () => ({ scene: 'CalendarModuleContainer' }),
  rostering: ({ info }) => info && { scene: 'RosteringModuleContainer', props: { isDeepLink: true, url: info.url } },
  flexi_benefits: ({ info }) => info && { scene: 'FlexiBenefitsContainer', props: { isDeepLink: true, url: info.url } },
  news: ({ info }) =>
    info?.url
      ? {
          scene: 'WebViewContainer',
          props: { source: info.url, headerText: info.display_name, event: 'news', isLoading: true },
        }
      : undefined,
  spaces: () => ({ scene: 'SpacesContainer' }),
}

/** The inbox gives the further fields as a record, a push message as JSON text. */
function readInfo(info: unknown): Link['info'] {
  try {
    return maybe(details)(typeof info === 'string' ? JSON.parse(info) : info)
  } catch {
    return undefined
  }
}

/** "tavloapp://leave/1/12": word, kind and record. Further pieces may stand between the first and the last two. */
export function piecesOf(url: string): { word: string; kind: string; id: string } {
  const pieces = url.replace(AppConfig.APP_URL_SCHEME, '').split('/')
  const [word = ''] = pieces
  return { word, kind: pieces.at(-2) ?? '', id: pieces.at(-1) ?? '' }
}

/** The scene that shows what a link speaks of. */
export function targetOf(url: string, info: unknown): Target | null | undefined {
  const { word, kind, id } = piecesOf(url)
  if (!Object.hasOwn(TARGETS, word)) return
  // A request can't be shown without its number; most other scenes need none.
  return TARGETS[word]?.({ kind: id ? KINDS[Number(kind)] : undefined, id, info: readInfo(info) })
}

/** The open scene that shows what a link speaks of, also below others. */
export function openSceneOf(url: string, info: unknown) {
  const target = targetOf(url, info)
  const { scene, props } = target?.record ?? target ?? {}
  return scene && findEntry(scene, props)
}

/**
 * Opens a scene above the others. One that is on top already and shows the same starts anew, unless it holds what the
 * user has entered. Not where nobody is signed in.
 */
function pushAvoidRepeatScene<Key extends SceneKey>(scene: Key, props?: SceneProps[Key]): void {
  if (!isSignedIn()) return
  if (!isCurrent(scene, props)) open<SceneKey>(scene, props)
  // What loads anew by itself keeps what was typed, and waits for what is being sent. Only an open question goes.
  else if (followsRecords(current()?.key)) refresh({ ...props })
  else if (!holdsInput(current()?.key)) startAnew(props)
}

/** Opens the inbox and has it load anew: the main screen's, or above any other screen one of its own. */
export function openInbox(): void {
  if (current()?.scene === 'navigationBar') startAnew({ index: 1 })
  else pushAvoidRepeatScene('InboxContainer')
}

/** Opens what an item of the inbox speaks of. It has changed, whatever else is open that shows it. */
export function redirect({ params }: NotificationItem): void {
  const target = targetOf(params.link, params)
  // Who looks at the record already goes on with what they do there.
  const isOpen = target?.record && isCurrent(target.record.scene, target.record.props)
  if (target && !isOpen) pushAvoidRepeatScene(target.scene, target.props)
  else if (target === undefined) openInbox()
  recordsChanged('others')
}
