/*
 * Draws the screen of one request list around the state that useRequestList keeps. While `ticked`
 * is set, the header offers only a way out, the search goes and the bulk button hides. The context
 * decides the rest: withdrawn lists have no filters, and only team lists can start a bulk
 * approval. The one piece of state held here is whether the sheet of further actions is open.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { open } from '../platform/navigation'
import { t } from '../texts/translator'
import { colors } from '../ui/colors'
import type { HeaderAction } from '../ui/HeaderBar'
import { HorizontalFilterList } from '../ui/HorizontalFilterList'
import { Icons } from '../ui/Icons'
import { OptionSheet } from '../ui/OptionSheet'
import { RequestStatus } from '../ui/requestStatus'
import { ScreenLayout } from '../ui/ScreenLayout'
import { Touchable } from '../ui/Touchable'
import { HeaderStrip } from './HeaderStrip'
import { OnBehalfBanner } from './OnBehalfBanner'
import type { ListedRequest, RequestFeature } from './RequestFeature'
import { isTeam, isWithdrawn, type RequestListContext, type RequestModule } from './RequestListContext'
import { RequestRows } from './RequestRows'
import { useRequestList } from './useRequestList'

interface Props<Module extends RequestModule, Item extends ListedRequest, Bulk extends string> {
  feature: RequestFeature<Module, Item, Bulk>
  context: RequestListContext<Module>
}

/** The requests of a module: one's own, a team's, the withdrawn ones, or those of all teams for which the user acts. */
export function RequestList<Module extends RequestModule, Item extends ListedRequest, Bulk extends string = never>({
  feature,
  context,
}: Props<Module, Item, Bulk>) {
  // RequestRows gets this object whole, so the rows, the filters and the header act on the same
  // state.
  const requests = useRequestList(feature, context)
  const { filters, status, setStatus, search, ticked, bulk, openDates, log } = requests
  const [isMoreOpen, setIsMoreOpen] = useState(false)
  const { manager_details: manager } = context
  // A report is about the user's own requests, or the user's own team.
  const hasReport = feature.report && !manager && !context.all_team_request

  function openMore() {
    log('openMore')
    setIsMoreOpen(true)
  }

  // The spread comes first, so that generate_for is set here whatever the report holds. A team
  // list sends 3, though its request_type_id is 2; the user's own list sends 1. Withdrawn lists
  // don't get here, as their header has no action that opens the sheet.
  const openReport = () => open('GenerateReportContainer', { ...feature.report, generate_for: isTeam(context) ? 3 : 1 })

  function headerActions(): HeaderAction[] {
    // `ticked` is null outside bulk mode, and an empty array still counts as true, so Cancel
    // doesn't depend on a row being ticked.
    if (ticked)
      return [{ label: t('common.cancel'), iconName: 'cancel', color: colors.velmoraFontRed, onPress: bulk.leave }]
    if (isWithdrawn(context) || !feature.dates) return []
    // With a report there are two actions, which need the sheet; without one the date filter opens
    // directly.
    return hasReport
      ? [{ label: t('accessibility.options'), iconName: 'options', onPress: openMore }]
      : [{ label: t('leaves.filter_dates'), iconName: 'clock', onPress: openDates }]
  }

  // With approved chosen as the status, say, the button is gone; with pending or no status it
  // shows, until ticking begins.
  const canStartBulk =
    feature.bulk && isTeam(context) && !ticked && (status === null || status === RequestStatus.pending)

  return (
    <ScreenLayout
      headerText={context.header_text}
      search={ticked ? undefined : search}
      actions={headerActions()}
      busy={bulk.busy}
      firebase={feature.firebase(context)}
    >
      <OnBehalfBanner manager={manager} />
      {context.all_team_request ? <HeaderStrip text={t('travel.team_requests').toUpperCase()} /> : null}
      {isWithdrawn(context) ? null : <HorizontalFilterList options={filters} selected={status} onSelect={setStatus} />}
      <RequestRows requests={requests} limitDate={feature.dates?.limitDate} />
      {canStartBulk ? (
        <View style={styles.foot}>
          <Touchable
            role="button"
            aria-label={t('leaves.my_request.bulk_approve')}
            onPress={bulk.start}
            style={styles.bulk}
          >
            <Icons name="checkbox" size={22} color={colors.velmoraWhite} />
          </Touchable>
        </View>
      ) : null}
      <OptionSheet
        visible={isMoreOpen}
        title={t('leaves.my_request.more_actions')}
        options={[
          { label: t('leaves.filter_dates'), value: openDates, iconName: 'clock' },
          { label: t('leaves.generate_report'), value: openReport, iconName: 'icon-file-chart-line' },
        ]}
        onPick={(start) => start()}
        onDismiss={() => {
          // Picking an option only runs its function, so this handler is the one place where the
          // flag falls back to false.
          log('closeMore')
          setIsMoreOpen(false)
        }}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  // Below the rows, whose status it would cover.
  foot: {
    alignItems: 'flex-end',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  bulk: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.velmoraOrange,
    boxShadow: '0 2px 6px rgba(43, 43, 43, 0.3)',
  },
})
