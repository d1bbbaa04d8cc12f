/*
 * Shows one space or the running check-in, and lets the user check in by scanning the code of the
 * space and check out again. `running` decides what is drawn: with it the elapsed time and a
 * button to check out, without it the space or the notice of a wrong code. `findOut` refreshes
 * both states from the server, before scanning for a space that looks full and when records have
 * changed. Checking in leads from `startScanning` through the scanner to `checkIn`. Once neither a
 * check-in nor a space is left, the list of spaces takes the place of this screen.
 */
import dayjs from 'dayjs'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { spacesActionExecute } from '../../actions/spaces'
import { isSame } from '../../api/byValue'
import { maybe, record, type ValueOf } from '../../api/readers'
import { recordsMayHaveChanged, rememberRecords, useRecordChanges } from '../../api/recordChanges'
import { doneIf, onlyIf } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { announce } from '../../platform/announce'
import { closeScenes, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { notify, warn } from '../../ui/dialogs'
import { EmptyState } from '../../ui/EmptyState'
import { formatDuration } from '../../ui/formatDuration'
import type { Glyph } from '../../ui/glyphs'
import { Heading } from '../../ui/Heading'
import { Icons } from '../../ui/Icons'
import { QRScannerModal } from '../../ui/QRScannerModal'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useGuardedBack } from '../../ui/useGuardedBack'
import { OccupancyBadge } from './OccupancyBadge'
import {
  type ActiveSpaceCheckin,
  activeSpaceCheckin,
  fetchSpaces,
  noteCheckOut,
  occupancyOf,
  type SpaceEntry,
  spaceEntry,
} from './Space'
import { spacesScenes } from './scenes'
import { startOf } from './startOf'

/**
 * `SpacesContainer` passes one or the other: the running check-in when it replaces itself, a
 * single space when its card is tapped.
 */
export const reads = record({
  /** Where the user is checked in already. */
  checkInDetail: maybe(activeSpaceCheckin),
  /** Where they could be. */
  checkInList: maybe(spaceEntry),
})

/** One space: to check in by its code, and out again. */
export default function SpacesCheckin({ checkInDetail, checkInList }: ValueOf<typeof reads>) {
  const scene = useScene()
  const { busy, call, callQuietly } = useCall()
  const [running, setRunning] = useState(checkInDetail)
  const [space, setSpace] = useState(checkInList)
  const [showScanner, setShowScanner] = useState(false)
  const [isCodeWrong, setIsCodeWrong] = useState(false)
  // The list would only lead back to the running check-in.
  const goBack = useGuardedBack(false, running && (() => closeScenes((key) => key in spacesScenes)))

  /** Where the user is now. Nothing when nobody can tell. */
  async function findOut(send = call): Promise<{ running?: ActiveSpaceCheckin; space?: SpaceEntry } | undefined> {
    const isUpToDate = rememberRecords()
    const now = await fetchSpaces(send)
    // Records that changed while the request was under way make its answer outdated, so it is
    // dropped and the question asked again.
    if (!isUpToDate()) return findOut(send)
    // This is also the way out when the server still tells of the check-in just ended, which
    // `fetchSpaces` refuses. Both states then stay as they were.
    if (!now.ok) return undefined
    const { running, spaces } = now.data
    // One without a time has just been confirmed: until the server tells of it, it tells what was before.
    setRunning((before) => running ?? (before?.check_in === '' ? before : undefined))
    const fresh = spaces.find(({ id }) => isSame(id, space?.id))
    // A space that the answer leaves out stays on the screen as it was last known.
    if (fresh) setSpace(fresh)
    return { running, space: fresh }
  }

  function showSpaces() {
    // A list that is already open goes first, so that the one replacing this screen isn't a second
    // copy.
    closeScenes((key) => key === 'SpacesContainer')
    scene.replace('SpacesContainer')
  }

  // The server ends a check-in, too. Without a space there is nothing more to do here.
  const isDone = !running && !space
  // As an effect event it needn't be a dependency: the effect below runs when `isDone` changes,
  // not each time the screen is drawn.
  const leave = useEffectEvent(showSpaces)
  useEffect(() => {
    if (isDone) leave()
  }, [isDone])

  // Another copy of the screen, which a message has opened, may have changed it.
  useRecordChanges(() => void findOut(callQuietly))

  // Only a space that looks full costs a request. For any other the object on the right stands in
  // for the answer, and the scanner opens at once.
  async function startScanning(): Promise<void> {
    // Somebody may have left since the list was loaded.
    const now = space && occupancyOf(space)?.isFull ? await findOut() : { running: undefined, space }
    if (!now) return notify(t('common.please_retry'))
    // `findOut` has put the running check-in on the screen by now, so there is nothing left to
    // scan for.
    if (now.running) return
    if (now.space && occupancyOf(now.space)?.isFull) return notify(t('space.alert_full'))
    setShowScanner(true)
  }

  async function checkIn(code: string): Promise<void> {
    setShowScanner(false)
    // Set for a right code too, which clears the notice that an earlier wrong one has left.
    setIsCodeWrong(code !== space?.check_in_data)
    // The comparison happens on the phone, so a wrong code sends no request. Without a space no
    // code matches, and `space` is certain to exist below.
    if (code !== space?.check_in_data) return void announce(t('space.invalid_qr'))
    const { id, name } = space
    // The first function can look up whether the user is checked in at this very space; a check-in
    // anywhere else doesn't count as done.
    const reply = await doneIf(
      () => fetchSpaces(call).then(onlyIf(({ running }) => isSame(running?.space_id, id))),
      call(spacesActionExecute, 'post_checkin', { id }),
    )
    // Comes before the early return, so that it gets a failed reply as well.
    recordsMayHaveChanged(reply)
    if (!reply.ok) return notify(t('common.oops'), reply.message)
    // The server's own time follows.
    setRunning({ name, check_in: '', check_in_timezone: '', space_id: id })
    announce(t('space.checked_in'))
  }

  async function checkOut(): Promise<void> {
    if (!(await warn(t('space.confirm_checkout')))) return
    const reply = await doneIf(
      () => fetchSpaces(call).then(onlyIf(({ running }) => !running)),
      call(spacesActionExecute, 'post_checkout'),
    )
    if (reply.ok) {
      // Has to precede `recordsMayHaveChanged`: `fetchSpaces` compares what the server tells with
      // the check-in noted here, and would otherwise present the ended one as running again.
      noteCheckOut(running)
      showSpaces()
    }
    recordsMayHaveChanged(reply)
    if (!reply.ok) await notify(t('common.oops'), reply.message)
  }

  // `Elapsed` reads its start only when it mounts. The key mounts it anew when the server's time
  // replaces the empty one that `checkIn` has set; until then the count runs from now and the day
  // is today.
  function drawRunning({ name, check_in, check_in_timezone }: ActiveSpaceCheckin) {
    return (
      <>
        <Heading textStyle={[styles.heading, styles.green]}>{t('space.checked_in')}</Heading>
        <Fact iconName="icon-map-pin-2-line">{name}</Fact>
        <Fact iconName="pending">
          <Elapsed key={check_in} start={startOf(check_in, check_in_timezone)} />
        </Fact>
        <Fact iconName="icon-calendar-line">{dayOf(check_in)}</Fact>
      </>
    )
  }

  // Day and time are those of the moment of drawing, as nobody is checked in yet. The row of the
  // badge is left out where nobody counts, or its icon would stand alone.
  function drawSpace(one: SpaceEntry) {
    return (
      <>
        <Heading textStyle={styles.heading}>{t('space.details')}</Heading>
        <Fact iconName="icon-map-pin-2-line">{one.name}</Fact>
        {occupancyOf(one) ? (
          <Fact iconName="icon-user-line">
            <OccupancyBadge space={one} />
          </Fact>
        ) : null}
        <Fact iconName="icon-calendar-line">{dayOf('')}</Fact>
        <Fact iconName="pending">{dayjs().format('h:mm a')}</Fact>
      </>
    )
  }

  // A running check-in outranks a wrong code, here as in the page below. Scanning again opens the
  // scanner directly, without another look at the occupancy.
  const buttons = running
    ? [{ text: t('space.check_out'), onPress: () => void checkOut() }]
    : isCodeWrong
      ? [
          { text: t('space.back_to_list'), outlined: true, onPress: scene.close },
          { text: t('space.scan_again'), onPress: () => setShowScanner(true) },
        ]
      : [{ text: t('checkin.checkin_button'), onPress: () => void startScanning() }]

  return (
    <ScreenLayout headerText={t('space.title')} busy={busy} onBack={goBack}>
      <ScrollView contentContainerStyle={styles.page}>
        {running ? (
          drawRunning(running)
        ) : isCodeWrong ? (
          <EmptyState
            imageUri={require('../../resources/assets/No_Internet.png')}
            emptyStateText={t('space.invalid_qr')}
          />
        ) : space ? (
          drawSpace(space)
        ) : null}
      </ScrollView>
      <BottomButtonBar buttons={buttons} />
      <QRScannerModal
        visible={showScanner}
        onClose={() => setShowScanner(false)}
        onSuccess={({ data }) => void checkIn(data)}
      />
    </ScreenLayout>
  )
}

/** "Fri, 01/03/2024"; today without a time. */
const dayOf = (time: string): string => writeInWords(time || dayjs().format('YYYY-MM-DD'), 'ddd, DD/MM/YYYY')

/**
 * Plain text gets the common style; other children, such as `Elapsed` or the badge, bring their
 * own.
 */
const Fact = ({ iconName, children }: { iconName: Glyph; children: ReactNode }) => (
  <View style={styles.fact}>
    <Icons name={iconName} size={30} color={colors.velmoraTextGrey} />
    {typeof children === 'string' ? <AppText textStyle={styles.text}>{children}</AppText> : children}
  </View>
)

const SECOND = 1000

/** The time since a moment; since now where nobody knows it. */
function Elapsed({ start }: { start: number }) {
  // `startOf` gives NaN for a time that is empty or unreadable, and `||` turns that into now. Kept
  // in state, the start stays fixed while the seconds pass.
  const [since] = useState(() => start || Date.now())
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), SECOND)
    return () => clearInterval(timer)
  }, [])
  // A phone whose clock is behind would count below zero: a start 3000 ms ahead gives -3, which is
  // shown as 0.
  return <AppText textStyle={styles.text}>{formatDuration(Math.max(0, (now - since) / SECOND))}</AppText>
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, padding: 20 },
  heading: { fontSize: 18, fontWeight: '700' },
  green: { color: colors.velmoraTextGreen },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { flex: 1, fontSize: 15 },
})
