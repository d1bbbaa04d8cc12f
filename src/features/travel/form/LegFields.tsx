/*
 * Shows the fields of one leg and reports each edit as a partial leg that holds only the changed
 * key. It keeps no state of its own, so what shows follows from `leg`, `hasReturn` and `earlier`.
 * The two tick boxes decide whether the date ranges below them are rendered.
 */
import { View } from 'react-native'

import { t } from '../../../texts/translator'
import { AlertText } from '../../../ui/AlertText'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import { PlaceField } from '../../../ui/PlaceField'
import { TickBox } from '../../../ui/TickBox'
import type { TravelSettings } from '../TravelSettings'
import { ChoiceField } from './ChoiceField'
import { tripFault } from './dateFaults'
import { DateRanges } from './DateRanges'
import type { TravelFormLeg } from './EnteredTravel'
import type { TravelFormProps } from './TravelFormProps'

/**
 * Limits the free text of the travel preferences, in characters.
 */
const LONGEST_PREFERENCE = 1500

interface Props {
  /**
   * Its `return_date` is emptied by `LegForm` where no return is asked for, so that a hidden date
   * can't cause a fault here.
   */
  leg: TravelFormLeg
  /** The leg before it. */
  previous?: TravelFormLeg
  /**
   * Decided by the type of the trip together with the kind of form, not by the leg.
   */
  hasReturn: boolean
  earlier: TravelFormProps['earlier']
  settings: TravelSettings
  /**
   * Takes only what changed. Unticking a box sends just its flag, so the dates entered under it
   * aren't cleared from here.
   */
  onChange: (change: Partial<TravelFormLeg>) => void
}

/** All that is asked of one leg of a trip. */
export function LegFields({ leg, previous, hasReturn, earlier, settings, onChange }: Props) {
  // Compares the leg with the one before it as well, so a change in one leg can bring up a fault
  // in the next.
  const fault = tripFault(leg, previous)
  // The return date stays disabled until there is a departure. The form with one leg words its
  // official dates the other way round, so its box is ticked while `is_official_date` is false:
  // unticking it passes `isTicked` = false, stores true and brings up the ranges. Hotels are
  // offered only in the current form, and only once accommodation is ticked.
  return (
    <View>
      <ChoiceField
        title={t('travel.travel_form_labels.mode_of_transport')}
        options={settings.travel_mode_of_transports.map(({ id, display_name }) => ({ label: display_name, value: id }))}
        chosen={leg.travel_mode_of_transport_id}
        onChoose={(id) => onChange({ travel_mode_of_transport_id: id })}
      />
      {(['travel_from', 'travel_to'] as const).map((end) => {
        // `end` is both the key in the leg and the last part of the text key, so the two must keep
        // the same names.
        const label = t(`travel.travel_form_labels.${end}`)
        // The form with one leg takes a place as plain typed text; the others use `PlaceField`.
        // Both store it under the same key.
        return earlier === 'one leg' ? (
          <OutlinedTextInput
            key={end}
            header={label}
            value={leg[end]}
            onChangeText={(place) => onChange({ [end]: place })}
          />
        ) : (
          <PlaceField key={end} placeholder={label} value={leg[end]} onChange={(place) => onChange({ [end]: place })} />
        )
      })}
      <AlertText text={fault && t(fault)} />
      <OutlinedDatePicker
        header={t('travel.travel_form_labels.depart_date')}
        placeholder={t('travel.travel_form_labels.depart_date_label')}
        value={leg.depart_date}
        onChange={(day) => onChange({ depart_date: day })}
      />
      {hasReturn ? (
        <OutlinedDatePicker
          header={t('travel.travel_form_labels.return_date')}
          placeholder={t('travel.travel_form_labels.return_date_label')}
          value={leg.return_date}
          disabled={!leg.depart_date}
          onChange={(day) => onChange({ return_date: day })}
        />
      ) : null}
      {earlier === 'one leg' ? (
        <TickBox
          label={t('travel.travel_form_labels.official_dates_info')}
          checked={!leg.is_official_date}
          onChange={(isTicked) => onChange({ is_official_date: !isTicked })}
        />
      ) : (
        <TickBox
          label={t('travel.travel_form_labels.official_dates_label')}
          checked={leg.is_official_date}
          onChange={(isTicked) => onChange({ is_official_date: isTicked })}
        />
      )}
      {leg.is_official_date ? <DateRanges leg={leg} list="official_dates" onChange={onChange} /> : null}
      <TickBox
        label={t('travel.travel_form_labels.accommodation')}
        checked={leg.is_accomodation}
        onChange={(isTicked) => onChange({ is_accomodation: isTicked })}
      />
      {leg.is_accomodation ? (
        <>
          {earlier ? null : (
            <ChoiceField
              title={t('travel.travel_form_labels.preferred_hotel')}
              options={settings.travel_hotels.map((hotel) => ({ label: hotel, value: hotel }))}
              chosen={leg.hotel_preference}
              onChoose={(hotel) => onChange({ hotel_preference: hotel })}
            />
          )}
          <DateRanges leg={leg} list="accommodation_dates" onChange={onChange} />
        </>
      ) : null}
      <OutlinedTextInput
        header={t('travel.travel_form_labels.travel_preferences')}
        multiline
        maxLength={LONGEST_PREFERENCE}
        value={leg.travel_preference}
        onChangeText={(text) => onChange({ travel_preference: text })}
      />
    </View>
  )
}
