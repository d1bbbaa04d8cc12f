/*
 * Draws the two places of a leg as rows with a pin each, over a vertical line that links the pins.
 * The line comes first in the tree, so the pins are painted on top of it.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { colors } from '../../../ui/colors'
import { Icons } from '../../../ui/Icons'
import { SummaryItem } from '../../../ui/SummaryItem'
import type { TravelLeg } from '../TravelRequest'

/** Where a leg begins and where it ends, joined by a line. */
export function TravelLocationBlock({ leg }: { leg: TravelLeg }) {
  const places = [
    { heading: t('travel.travel_form_labels.travel_from'), place: leg.travel_from },
    { heading: t('travel.travel_form_labels.travel_to'), place: leg.travel_to },
  ]
  return (
    <View>
      <View style={styles.line} />
      {places.map(({ heading, place }) => (
        <View key={heading} style={styles.row}>
          <Icons name="icon-map-pin-2-line" size={PIN} color={colors.velmoraOrange} style={styles.pin} />
          <View style={styles.place}>
            <SummaryItem heading={heading} content={place} />
          </View>
        </View>
      ))}
    </View>
  )
}

/**
 * The styles below read this while the module loads, so it has to stand before them.
 */
const PIN = 35

/**
 * The line is centred on the pins: it starts at 35 / 2 - 1 = 16.5 and is 2 wide, so its middle is
 * at 17.5. The pins' background hides its ends.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  place: { flex: 1, minWidth: 0 },
  pin: { width: PIN, textAlign: 'center', backgroundColor: colors.velmoraWhite },
  // The pins cover it but for the part between them.
  line: {
    position: 'absolute',
    top: '25%',
    bottom: '25%',
    left: PIN / 2 - 1,
    width: 2,
    backgroundColor: colors.velmoraBorderDarkGrey,
  },
})
