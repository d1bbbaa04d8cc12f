/*
 * Lays out the whole summary of a trip, from its type and status to its legs. The kind of trip
 * decides the layout: one way puts the places at the top and the details of the leg straight at
 * the end, while other trips put each leg in a card that folds. Files from the travel desk stand
 * between the request's own items and the legs.
 */
import { StyleSheet, View } from 'react-native'

import { fileKindOf } from '../../../platform/fileKindOf'
import { AttachmentsItem } from '../../../requests/AttachmentsItem'
import { StatusItem } from '../../../requests/StatusItem'
import { t } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { colors } from '../../../ui/colors'
import { generateStatus } from '../../../ui/requestStatus'
import { storedAttachment } from '../../../ui/StoredAttachment'
import { SummaryItem } from '../../../ui/SummaryItem'
import { SummaryPair } from '../../../ui/SummaryPair'
import type { TravelLeg } from '../TravelRequest'
import { TravelLegDetails } from './TravelLegDetails'
import { TravelLocationBlock } from './TravelLocationBlock'
import type { TravelDeskFile } from './travelRequests'
import type { TravelSummary } from './TravelSummary'

interface Props {
  summary: TravelSummary
  /**
   * Called from the status item, to show how far the approval has come.
   */
  onOpenRoute: () => void
}

/** A trip, item by item. */
export function TravelRequestDetails({ summary, onOpenRoute }: Props) {
  // The approval is there for somebody who decides on the trip. The employee's item needs both it
  // and a requester's name, so owners don't see it.
  const { request, files, approval } = summary
  const { travel_legs: legs } = request
  // This must reach TravelLegDetails as well. Otherwise the places, which already stand at the
  // top, would appear a second time.
  const isOneWay = request.travel_type === 'one_way'

  // Region, purpose and description are passed on as they are, while a blank training code is
  // replaced by a text. The employee and the company are left out when there is nothing to show.
  return (
    <>
      {isOneWay ? (
        <View style={styles.route}>
          {legs.map((leg, index) => (
            <TravelLocationBlock key={index} leg={leg} />
          ))}
        </View>
      ) : null}
      <SummaryItem
        heading={t('travel.travel_summary.type')}
        content={request.travel_type_string}
        contentColor={colors.velmoraLinkBlue}
      />
      <StatusItem status={generateStatus(request.request_status)} onOpenRoute={onOpenRoute} />
      {approval?.requester ? <SummaryItem heading={t('common.employee')} content={approval.requester} /> : null}
      <SummaryPair>
        <SummaryItem heading={t('travel.travel_summary.request_id')} content={request.request_code} />
        {request.company_name ? <SummaryItem heading={t('common.company')} content={request.company_name} /> : null}
      </SummaryPair>
      <SummaryItem heading={t('travel.travel_form_labels.region')} content={request.region} />
      <SummaryItem heading={t('travel.travel_form_labels.purpose')} content={request.purpose} />
      <SummaryItem
        heading={t('travel.travel_form_labels.training_code')}
        content={request.training_code || t('common.na_label')}
      />
      <SummaryItem heading={t('common.description')} content={request.description} />
      <TravelDeskFiles files={files} />
      {isOneWay ? (
        legs.map((leg, index) => <TravelLegDetails key={index} leg={leg} isOneWay />)
      ) : (
        <TravelLegCards legs={legs} />
      )}
    </>
  )
}

/**
 * Turns the files into attachments for the shared item. The heading stays even without files, so
 * that the user can tell that there are none.
 */
function TravelDeskFiles({ files }: { files: TravelDeskFile[] }) {
  const heading = t('travel.travel_summary.attachments_agent')
  if (files.length === 0) return <SummaryItem heading={heading} content={t('common.na_label')} />
  const attachments = files.map(({ name, url }) => {
    // The name decides the type, not the address. Whatever fileKindOf doesn't take for an image is
    // treated as a document.
    const type = fileKindOf(name) === 'image' ? 'IMAGE' : 'DOCUMENT'
    return storedAttachment({ name, file: url, type })
  })
  return <AttachmentsItem heading={heading} attachments={attachments} />
}

/**
 * Titles count the legs from 1, as invalidLegs does in the form. isOneWay is left out, so each
 * card shows its own places and, if there is one, its return.
 */
const TravelLegCards = ({ legs }: { legs: TravelLeg[] }) => (
  <View style={styles.cards}>
    {legs.map((leg, index) => (
      <View key={index} style={styles.card}>
        <CollapsibleSection
          title={t('travel.multi_city_travel.travel_leg_count', { count: index + 1 })}
          titleColor={colors.velmoraLinkBlue}
          margin={20}
        >
          <View style={styles.leg}>
            <TravelLegDetails leg={leg} />
          </View>
        </CollapsibleSection>
      </View>
    ))}
  </View>
)

/**
 * The cards reach 20 beyond the content on both sides, and the padding of a leg brings its items
 * back by 20. Change the two together, or the items no longer line up with those above.
 */
const styles = StyleSheet.create({
  route: { marginBottom: 12, paddingBottom: 12, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  // As wide as the screen.
  cards: { marginTop: 12, marginHorizontal: -20, borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  card: { borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  leg: { paddingHorizontal: 20, paddingBottom: 12 },
})
