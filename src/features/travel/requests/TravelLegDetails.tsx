/*
 * Shows one leg of a trip as a column of summary items: transport, places, days, official dates,
 * accommodation and preferences. Dates pass through writeDay and lists of dates through Ranges. A
 * one-way trip uses the same items without the places and the return.
 */
import { StyleSheet } from 'react-native'

import { t } from '../../../texts/translator'
import { appStyle } from '../../../ui/appStyle'
import { AppText } from '../../../ui/AppText'
import { writeInWords } from '../../../ui/calendarDates'
import { SummaryItem } from '../../../ui/SummaryItem'
import { SummaryPair } from '../../../ui/SummaryPair'
import type { ClaimableDateRange } from '../form/EnteredTravel'
import type { TravelLeg } from '../TravelRequest'
import { TravelLocationBlock } from './TravelLocationBlock'

/**
 * Gives a day such as 4 Mar 2027.
 */
const writeDay = (date: string) => writeInWords(date, 'D MMM YYYY')
const yesOrNo = (answer: boolean) => t(answer ? 'common.yes' : 'common.no')

/**
 * Numbers the ranges from 1, as in '1. 1 Mar 2027 - 2 Mar 2027', and shows nothing for an empty
 * list. Ranges have no identifier, so their position is the key.
 */
const Ranges = ({ ranges }: { ranges: ClaimableDateRange[] }) =>
  ranges.map(({ start, end }, index) => (
    <AppText key={index} textStyle={[appStyle.summaryContent, styles.range]}>
      {`${index + 1}. ${writeDay(start)} - ${writeDay(end)}`}
    </AppText>
  ))

interface Props {
  leg: TravelLeg
  /** It has no return, and its places stand above the other items. */
  isOneWay?: boolean
}

/** How and when somebody travels on one leg, and what they need there. */
export function TravelLegDetails({ leg, isOneWay }: Props) {
  // A one-way trip shows no return even if the leg holds one. For other trips the item is left out
  // when writeDay gives an empty text.
  const returns = isOneWay ? '' : writeDay(leg.return_date)
  // The answers and the ranges are shown independently. Official dates that came without their
  // tick appear below a 'no', and accommodation dates get their own heading whenever there are
  // some.
  return (
    <>
      <SummaryItem heading={t('travel.travel_form_labels.transport_mode')} content={leg.mode_of_transport} />
      {isOneWay ? null : <TravelLocationBlock leg={leg} />}
      <SummaryPair>
        <SummaryItem heading={t('travel.travel_form_labels.depart_date')} content={writeDay(leg.depart_date)} />
        {returns ? <SummaryItem heading={t('travel.travel_form_labels.return_date')} content={returns} /> : null}
      </SummaryPair>
      <SummaryItem heading={t('travel.travel_summary.official_dates')} content={yesOrNo(leg.has_official_date)}>
        <Ranges ranges={leg.official_dates} />
      </SummaryItem>
      <SummaryItem heading={t('travel.travel_summary.accommodation')} content={yesOrNo(leg.required_accommodation)} />
      {leg.accommodation_dates.length > 0 ? (
        <SummaryItem heading={t('travel.travel_summary.accommodation_date')}>
          <Ranges ranges={leg.accommodation_dates} />
        </SummaryItem>
      ) : null}
      <SummaryItem
        heading={t('travel.travel_form_labels.travel_preferences')}
        content={leg.travel_preference || t('travel.travel_summary.no_travel_preferences')}
      />
    </>
  )
}

const styles = StyleSheet.create({ range: { lineHeight: 22 } })
