/*
 * Draws a list whose state lives in useRequestList: the filters, the chosen status, the ticked
 * rows and the bulk approval come from there, and only the open or closed sheet is kept here. The
 * context decides what the header offers. A team's list gets the sheet of further actions, a
 * withdrawn one neither actions nor the status menu, and the others a button for the dates. Once
 * ticked is set, a cancel button takes the place of all these.
 */
import { useState } from 'react'

import { t } from '../texts/translator'
import { colors } from '../ui/colors'
import type { HeaderAction } from '../ui/HeaderBar'
import { OptionSheet } from '../ui/OptionSheet'
import { RequestStatus } from '../ui/requestStatus'
import { ScreenLayout } from '../ui/ScreenLayout'
import { StatusFilterMenu } from '../ui/StatusFilterMenu'
import { useGuardedBack } from '../ui/useGuardedBack'
import { OnBehalfBanner } from './OnBehalfBanner'
import type { ListedRequest, RequestFeature } from './RequestFeature'
import { isTeam, isWithdrawn, type RequestListContext, type RequestModule } from './RequestListContext'
import { RequestRows } from './RequestRows'
import { useNotifiedMenu } from './useNotifiedMenu'
import { useRequestList } from './useRequestList'

interface Props<Module extends RequestModule, Item extends ListedRequest, Bulk extends string> {
  feature: RequestFeature<Module, Item, Bulk>
  context: RequestListContext<Module>
  /** Nothing but the status narrows the list, and requests are decided on one by one. */
  hasStatusOnly?: boolean
}

/** The requests of a module as the earlier menus show them: with a filter in the header, and any span of dates. */
export function EarlierRequestList<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>({
  feature,
  context,
  hasStatusOnly,
}: Props<Module, Item, Bulk>) {
  // Before the list: while requests are being ticked, the back button ends only that.
  const closeAndNotify = useNotifiedMenu(feature, context)
  // The hook above runs in every context, as hooks must; isTeam only decides whether its result
  // reaches the guard.
  const goBack = useGuardedBack(false, isTeam(context) && closeAndNotify)
  const requests = useRequestList(feature, context)
  const { filters, status, setStatus, ticked, bulk, openDates, log } = requests
  const [isMoreOpen, setIsMoreOpen] = useState(false)

  function headerActions(): HeaderAction[] {
    // Asked first, so that ticking can be left whatever the context would offer otherwise.
    if (ticked)
      return [{ label: t('common.cancel'), iconName: 'cancel', color: colors.velmoraFontRed, onPress: bulk.leave }]
    // hasStatusOnly leaves the status menu alone but takes away the sheet, and with it the way to
    // a bulk approval.
    if (isWithdrawn(context) || hasStatusOnly) return []
    return isTeam(context)
      ? [{ label: t('accessibility.options'), iconName: 'options', onPress: openMore }]
      : [{ label: t('leaves.filter_dates'), iconName: 'clock', onPress: openDates }]
  }

  function openMore() {
    log('openMore')
    setIsMoreOpen(true)
  }

  // The options carry functions as their values, and onPick calls the chosen one. With a status of
  // null or pending the sheet has two entries; with any other only the one for the dates is left.
  return (
    <ScreenLayout
      headerText={context.header_text}
      onBack={goBack}
      actions={headerActions()}
      right={
        isWithdrawn(context) || ticked ? null : (
          <StatusFilterMenu filters={filters} selected={status} onSelect={setStatus} />
        )
      }
      busy={bulk.busy}
      firebase={feature.firebase(context)}
    >
      <OnBehalfBanner manager={context.manager_details} />
      <RequestRows requests={requests} />
      <OptionSheet
        visible={isMoreOpen}
        title={t('leaves.my_request.more_actions')}
        options={[
          { label: t('leaves.my_request.history_requery'), value: openDates, iconName: 'clock' },
          // Nothing else can be approved.
          ...(status === null || status === RequestStatus.pending
            ? [{ label: t('leaves.my_request.bulk_approve'), value: bulk.start, iconName: 'checkbox' } as const]
            : []),
        ]}
        onPick={(start) => start()}
        onDismiss={() => {
          // The one place where the sheet is closed, as onPick only runs the chosen function.
          log('closeMore')
          setIsMoreOpen(false)
        }}
      />
    </ScreenLayout>
  )
}
