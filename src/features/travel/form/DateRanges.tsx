/*
 * Edits one of the two lists of date ranges in a leg, chosen by `list`. It keeps no state: each
 * edit is worked out by a helper from the current leg and handed up through `onChange` as a
 * partial leg, and the new values come back as props. The same `list` key picks the ranges, the
 * title, the fault and the text of the link that adds a range.
 */
import { StyleSheet, View } from 'react-native'

import { catchSecondTap } from '../../../platform/taps'
import { type TextKey, t } from '../../../texts/translator'
import { AlertText } from '../../../ui/AlertText'
import { colors } from '../../../ui/colors'
import { Icons } from '../../../ui/Icons'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { RemoveButton } from '../../../ui/RemoveButton'
import { TextLink } from '../../../ui/TextLink'
import { listFault } from './dateFaults'
import { addRange, canAddRange, changeRange, type DateList, removeRange } from './dateLists'
import type { TravelFormLeg } from './EnteredTravel'

/**
 * Names the whole group and, with a number from 1 behind it, each remove button, so that a screen
 * reader can tell the buttons apart.
 */
const titles: Record<DateList, TextKey> = {
  official_dates: 'travel.travel_summary.official_dates',
  accommodation_dates: 'travel.travel_summary.accommodation_date',
}

interface Props {
  leg: TravelFormLeg
  list: DateList
  onChange: (change: Partial<TravelFormLeg>) => void
}

/** The official dates of a leg, or those of its accommodation: ranges of days, one below the other. */
export function DateRanges({ leg, list, onChange }: Props) {
  // A text key, or nothing where the dates are in order. It concerns the list as a whole, so it
  // shows once above the ranges.
  const fault = listFault(leg, list)

  // The new range appears where the link was, so a quick second tap could land on something else.
  function add() {
    onChange(addRange(leg, list))
    catchSecondTap()
  }

  // Ranges have no id, so their position is their key; this works because the values shown come
  // from props. A date field changes one side only: choosing an end date sends `{ end: day }` for
  // that index.
  return (
    <View role="group" aria-label={t(titles[list])} tabIndex={-1} style={styles.list}>
      <AlertText text={fault && t(fault)} />
      {leg[list].map((range, index) => (
        <View key={index} style={styles.range}>
          <View style={styles.days}>
            {(['start', 'end'] as const).map((side) => (
              <OutlinedDatePicker
                key={side}
                header={t(`common.${side}_date`)}
                value={range[side]}
                onChange={(day) => onChange(changeRange(leg, list, index, { [side]: day }))}
                containerStyle={styles.day}
              />
            ))}
          </View>
          <RemoveButton
            name={`${t(titles[list])} ${index + 1}`}
            onRemove={() => onChange(removeRange(leg, list, index))}
            style={styles.remove}
          >
            <View style={styles.cross}>
              <Icons name="cancel" size={10} color={colors.velmoraWhite} />
            </View>
          </RemoveButton>
        </View>
      ))}
      {canAddRange(leg, list) ? <TextLink text={t(`travel.travel_form_labels.${list}`)} onPress={add} /> : null}
    </View>
  )
}

/**
 * Two dates stand side by side from a width of 88 + 6 + 88 = 182. The remove button is 44 wide but
 * its negative margins leave it 44 - 2 - 10 = 32 in the row.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 8 },
  range: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Below each other where a date would be cut off.
  days: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  day: { flexGrow: 1, flexBasis: 88 },
  // As large as a finger, it reaches into what is free beside the cross.
  remove: {
    width: 44,
    height: 48,
    marginLeft: -2,
    marginRight: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.velmoraButtonRed,
  },
})
