/*
 * Shows the items of one checklist, either as rows that lead to the profile or as boxes to tick,
 * depending on its type. Ticks are held here as changes laid over what the server last said, and
 * nothing is sent until the user saves and confirms. Saving fetches the checklists again, sends
 * the merged answers and closes the screen if that succeeds. The effect that returns
 * recordsChanged calls it as its cleanup, so other screens hear of changes when this one goes
 * away, not while it is open.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { companyActionExecute } from '../../actions/company'
import { profileSettingsActionExecute } from '../../actions/profileSettings'
import { type Id, isSame } from '../../api/byValue'
import { recordsChanged, useRecordChanges } from '../../api/recordChanges'
import { ifRefused, type Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { open, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { confirm, notify, notifyFailure } from '../../ui/dialogs'
import { EmptyState } from '../../ui/EmptyState'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { TickBox } from '../../ui/TickBox'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { ChecklistRow } from './ChecklistRow'
import { type ChecklistItem, ChecklistType, type CompanyChecklist, fetchChecklists } from './CompanyChecklist'
import { checklistCategoryNavigation, checklistProfileNavigation } from './profileScenes'

/**
 * A done item opens the page that shows its section, found by category_id; an open one leads to
 * the form, found by its own id. An open item 8 thus leads to BankDetailsEditContainer. A number
 * without a scene leaves the press without effect.
 */
function handleNavigation({ id, category_id, response }: ChecklistItem) {
  const scene = response ? checklistCategoryNavigation(category_id) : checklistProfileNavigation(id)
  if (scene) open(scene)
}

/**
 * Gives an empty list both before the checklists have come and when none has this id, so callers
 * can go through the result unchecked.
 */
const itemsOf = (checklists: CompanyChecklist[] = [], id: Id) =>
  checklists.find((one) => isSame(one.id, id))?.check_lists ?? []

interface Props {
  id: Id
  /** A message speaks of the checklist. */
  isDeepLink?: boolean
}

/** One checklist: its items lead to the forms of the profile, or are ticked. */
export default function ChecklistItemsContainer({ id }: Props) {
  const scene = useScene()
  const { busy, call, callQuietly } = useCall()
  const { data: checklists, isAwaited, failure, reload } = useLoad(() => fetchChecklists(callQuietly))
  useRecordChanges(reload)
  /** What the user has changed since. */
  const [ticks, setTicks] = useState<ReadonlyMap<Id, boolean>>(new Map())
  // Undefined while loading as well as when the checklist is gone. The empty state below therefore
  // also asks whether the checklists have come.
  const checklist = checklists?.find((one) => isSame(one.id, id))
  const items = itemsOf(checklists, id)
  // A change by the user wins even if it is false, since ?? passes over undefined and null alone.
  // An item that was not touched follows the server, also after a reload.
  const isTicked = (item: ChecklistItem) => ticks.get(item.id) ?? item.response
  const hasTicks = checklist?.type === ChecklistType.ticks
  // False for a checklist about the profile, where nothing is edited on this screen that leaving
  // could lose.
  const goBack = useGuardedBack(hasTicks && t('checklist.changes_discard_alert'))

  // The forms of the profile look there for what the company wants to know.
  const loadSettings = useEffectEvent(() => void callQuietly(profileSettingsActionExecute, 'get_visibilityInfo'))
  useEffect(() => loadSettings(), [])
  // The list below counts what was done from here.
  useEffect(() => recordsChanged, [])

  /** The server wants to hear of every item. What was ticked on another phone meanwhile stays. */
  async function send(): Promise<Reply> {
    // Untouched items must go out with their present state, not the one from when the screen
    // opened. If A was ticked on another phone and the user ticks B here, both are sent as 1.
    const now = await fetchChecklists(call).then(ifRefused(checklists))
    if (!now.ok) return now
    // The answers are keyed by item id, with 1 for ticked and 0 for not. They are built from the
    // items just fetched, so a tick for an item that is no longer among them is dropped. Without
    // any change an empty array is sent.
    const responses =
      ticks.size > 0 ? Object.fromEntries(itemsOf(now.data, id).map((item) => [item.id, Number(isTicked(item))])) : []
    return call(companyActionExecute, 'post_companyChecklistCheckbox', {
      company_checklist_id: checklist?.id,
      responses,
    })
  }

  async function submitCheckboxData(): Promise<void> {
    // Declining or failing leaves the screen open with the ticks kept, so the user can try again.
    // The screen closes only after a success has been acknowledged.
    if (!(await confirm(t('checklist.submit_changes')))) return
    const reply = await stayWhileSending(scene.key, send())
    if (!reply.ok) return notifyFailure(reply, t('checklist.update_fail'))
    await notify(t('checklist.update_success'))
    scene.close()
  }

  function drawItem(item: ChecklistItem) {
    if (hasTicks) {
      return (
        <View key={item.id} style={styles.tick}>
          <TickBox
            label={item.name}
            checked={isTicked(item)}
            onChange={(isOn) => setTicks((before) => new Map(before).set(item.id, isOn))}
          />
        </View>
      )
    }
    // The type decides what an item's id means, so for a type other than these two nothing is
    // drawn rather than a row that leads to the wrong form.
    if (checklist?.type !== ChecklistType.profile) return null
    return (
      <ChecklistRow
        key={item.id}
        heading={item.name}
        is_completed={item.response}
        onPress={() => handleNavigation(item)}
      />
    )
  }

  return (
    <ScreenLayout
      headerText={checklist?.name}
      busy={busy || isAwaited}
      onBack={goBack}
      firebase={{ sceneName: 'checklist_screen', className: 'ChecklistScreen', logEvent: 'view_checklist_screen' }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        {items.map(drawItem)}
        {checklists && !checklist ? <EmptyState /> : null}
      </ScrollView>
      {hasTicks ? (
        <BottomButtonBar buttons={[{ text: t('common.save'), onPress: () => void submitCheckboxData() }]} />
      ) : null}
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ page: { flexGrow: 1 }, tick: { paddingHorizontal: 20 } })
