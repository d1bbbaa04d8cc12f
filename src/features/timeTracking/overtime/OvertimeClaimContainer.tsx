/*
 * Asks whether the user claims overtime for a shift that has run past its end, and clocks out with
 * the answer. The choice and the explanation stay in local state until the user confirms;
 * `clockOut` then sends them with the ids of the shift and its team. The summary follows only when
 * the returned timesheet says that the session is over.
 */
import { useId, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { day, id, record, text, type ValueOf } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import { isTappingOn } from '../../../platform/taps'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { Heading } from '../../../ui/Heading'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { Touchable } from '../../../ui/Touchable'
import { ExplanationField } from '../ExplanationField'
import { Patience } from '../office/readWhereabouts'
import { showSummary } from '../session/showSummary'
import { momentOf, writeTime } from '../times'
import { Step } from '../Timesheet'
import { useClock } from '../useClock'

/**
 * What the screen has to be opened with; the type of the component's props is derived from it, so
 * a field added here is available there too.
 */
export const reads = record({
  /** The shift that has run past its end. */
  shiftData: record({
    id,
    team_id: id,
    clock_in_shift_date_end: day,
    clock_in_shift_end_time: text,
  }),
})

/** Clocks out of a shift after its end, with or without a claim for the overtime. */
export default function OvertimeClaimContainer({ shiftData: shift }: ValueOf<typeof reads>) {
  const scene = useScene()
  // The long patience, 20 seconds instead of 10, is the one meant for leaving a shift with
  // overtime.
  const { busy, clock } = useClock(Patience.long)
  // Ties the heading to the radio group, so that a screen reader can announce the question as the
  // group's name.
  const question = useId()
  // Starts as No: whoever confirms without choosing clocks out without a claim.
  const [isClaiming, setIsClaiming] = useState(false)
  // Held here and not in the field, so that the text survives a switch to No and back, which takes
  // the field off the screen.
  const [claim, setClaim] = useState('')

  function choose(isClaim: boolean) {
    firebaseLogEvent(`click_${isClaim ? 'yes' : 'no'}_overtime_claim_time_tracking`)
    setIsClaiming(isClaim)
  }

  async function clockOut() {
    // The session has "Clock Out" there, and whoever leaves without a claim can't make it later.
    if (isTappingOn()) return
    const timesheet = await clock(Step.clockOut, {
      applyOT: isClaiming,
      ot_description: claim,
      rostering_shift_time_id: shift.id,
      rostering_team_id: shift.team_id,
    })
    // Compared with false, as a missing timesheet or flag doesn't prove that the session has
    // ended. In that case no summary opens, and the choice and text are kept.
    if (timesheet?.is_clock_in === false) showSummary(scene)
  }

  return (
    <ScreenLayout
      headerText={t('timetracking.clock_out')}
      busy={busy}
      firebase={{ sceneName: 'time_tracking_active_screen', className: 'TimeTrackingActiveScreen' }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Heading id={question} textStyle={styles.heading}>
          {t('timetracking.overtime_clock_out_header', {
            time: writeTime(momentOf(shift.clock_in_shift_date_end, shift.clock_in_shift_end_time), 'h:mmA'),
            date: writeInWords(shift.clock_in_shift_date_end, 'D MMM'),
          })}
        </Heading>
        <View role="radiogroup" aria-labelledby={question} style={styles.choice}>
          {[true, false].map((isClaim) => {
            // True for exactly one of the two options: while `isClaiming` is false, Yes compares
            // true with false, and No compares false with false and is marked.
            const isChosen = isClaim === isClaiming
            return (
              <Touchable
                key={String(isClaim)}
                role="radio"
                aria-checked={isChosen}
                onPress={() => choose(isClaim)}
                style={[styles.half, isChosen && styles.chosen]}
              >
                <AppText textStyle={[styles.label, isChosen && styles.chosenLabel]}>
                  {t(isClaim ? 'common.yes' : 'common.no')}
                </AppText>
              </Touchable>
            )
          })}
        </View>
        {isClaiming ? (
          <>
            <AppText>{t('timetracking.overtime_claim_request')}</AppText>
            <ExplanationField value={claim} onChangeText={setClaim} />
          </>
        ) : null}
      </ScrollView>
      <BottomButtonBar buttons={[{ text: t('common.confirm'), onPress: () => void clockOut() }]} />
    </ScreenLayout>
  )
}

/**
 * `overflow` in `choice` clips the coloured half to the rounded corners; without it, its square
 * corners would cover the border's curve.
 */
const styles = StyleSheet.create({
  form: { padding: 20, gap: 16 },
  heading: { fontSize: 18, fontWeight: '700' },
  choice: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBorderGrey,
  },
  half: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.velmoraOrange },
  label: { fontWeight: '600' },
  chosenLabel: { color: colors.velmoraWhite },
})
