/*
 * Shows the title of the mileage rates as a link that opens them in a dialog, or as a plain
 * heading when there are none to show. `ratesOf` turns a journey into rows by one of two ways: the
 * single dated rate that `priceJourney` found, or the distance bands of the vehicle. The rows are
 * derived on each render, so they follow the journey.
 */
import { useState } from 'react'

import { t } from '../../../texts/translator'
import { appStyle } from '../../../ui/appStyle'
import { AppText } from '../../../ui/AppText'
import { writeInWords } from '../../../ui/calendarDates'
import { CustomModal } from '../../../ui/CustomModal'
import { TextLink } from '../../../ui/TextLink'
import { FormValueRow } from '../claim/FormValueRow'
import { filterVehicleMileageRate, type Journey, priceJourney, startOf } from '../mileage/mileageRates'

/**
 * Day and month only; the year isn't shown.
 */
const writeDay = (date: string) => writeInWords(date, 'D MMM')

/** The rates that hold for a journey, each with the distance or the days for which it does. */
function ratesOf(journey: Journey) {
  if (journey.is_dynamic_mileage) {
    const row = priceJourney(journey)?.dynamicMileageRate
    // Without a dated rate the list is empty, which turns the link into a heading.
    if (!row) return []
    const [start, end] = [writeDay(row.effective_date_start), writeDay(row.effective_date_end)]
    // Either end may be blank: "1 Jan to 31 Mar" with both, "Until 31 Mar" or "From 1 Jan" with
    // one, and a general text with neither.
    const title =
      start && end
        ? `${start} to ${end}`
        : end
          ? `Until ${end}`
          : start
            ? `From ${start}`
            : t('tiered_mileage.current_rate')
    return [{ title, rate: row.rate }]
  }
  // No vehicle yet means no bands. A band with a `maxDistance` reads like "0 KM - 500 KM"; one
  // without it is open-ended, like "> 500 KM".
  return filterVehicleMileageRate(journey.vehicle?.details ?? [], journey.currency?.id).map((band) => ({
    title: band.maxDistance ? `${startOf(band)} KM - ${band.maxDistance} KM` : `> ${startOf(band)} KM`,
    rate: band.rate,
  }))
}

/** Opens the rates by which a journey is paid. */
export function MileageRates({ journey }: { journey: Journey }) {
  // Has to stay above the early return, as hooks must run in the same order on every render.
  const [isOpen, setIsOpen] = useState(false)
  const rates = ratesOf(journey)
  const title = t('expense.expense_form_labels.mileage_rates')
  // They may depend on the day.
  if (rates.length === 0) return <AppText textStyle={appStyle.formDefaultHeading}>{title}</AppText>
  return (
    <>
      <TextLink text={title} onPress={() => setIsOpen(true)} />
      <CustomModal
        singleButton
        visible={isOpen}
        headerText={t(journey.is_dynamic_mileage ? 'tiered_mileage.mileage_rate' : 'tiered_mileage.tiered_label')}
        confirmText={t('common.close')}
        onAnswer={() => setIsOpen(false)}
      >
        {rates.map(({ title, rate }) => (
          <FormValueRow key={title} title={title} value={`${journey.currency?.code} ${rate}`} />
        ))}
      </CustomModal>
    </>
  )
}
