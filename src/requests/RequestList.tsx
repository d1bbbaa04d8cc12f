import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'

import { asList } from '../api/replyShapes'
import { useCall } from '../api/useCall'
import { usePagedList } from '../api/usePagedList'
import { firebaseLogEvent } from '../platform/analytics'
import { open, pop } from '../platform/navigation'
import { t } from '../texts/translator'
import { BottomButtonBar } from '../ui/BottomButtonBar'
import { colors } from '../ui/colors'
import type { HeaderAction } from '../ui/HeaderBar'
import { HorizontalFilterList } from '../ui/HorizontalFilterList'
import { Icons } from '../ui/Icons'
import { OptionSheet } from '../ui/OptionSheet'
import { PagedList } from '../ui/PagedList'
import { RequestStatus } from '../ui/requestStatus'
import { ScreenLayout } from '../ui/ScreenLayout'
import { SearchBar } from '../ui/SearchBar'
import { Touchable } from '../ui/Touchable'
import { DateRangeHeader } from './DateRangeHeader'
import { type DateRange, DateRangeModal } from './DateRangeModal'
import { listQuery, matchingRequests } from './listQuery'
import { ManagerBanner } from './ManagerBanner'
import { OnBehalfBanner } from './OnBehalfBanner'
import type { ListedRequest, ListEvent, RequestFeature } from './RequestFeature'
import type { RequestListContext, RequestModule } from './RequestListContext'
import { RequestListRow } from './RequestListRow'
import { useRequestChanges } from './requestChanges'
import { useBulkApproval } from './useBulkApproval'

/** Milliseconds after the last letter before the server is asked. */
const TYPING_PAUSE = 250

/** While requests are being ticked, the list must not change. */
const doNothing = async () => {}

interface Props<Module extends RequestModule, Item extends ListedRequest, Bulk extends string> {
  feature: RequestFeature<Module, Item, Bulk>
  context: RequestListContext<Module>
  onBack?: () => void
}

/**
 * The requests of a module: one's own, a team's, the withdrawn ones, or those of all teams for which the user acts. When
 * a request may have changed, the list starts anew.
 */
export function RequestList<Module extends RequestModule, Item extends ListedRequest, Bulk extends string = never>(
  props: Props<Module, Item, Bulk>,
) {
  const [changes, setChanges] = useState(0)
  useRequestChanges(() => setChanges((count) => count + 1))
  return <Requests key={changes} {...props} />
}

function Requests<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>({
  feature,
  context,
  onBack = () => pop(),
}: Props<Module, Item, Bulk>) {
  const { call } = useCall()
  const [status, setStatus] = useState<number | null>(null)
  const [dates, setDates] = useState<DateRange | null>(null)
  const [isSearching, setIsSearching] = useState(false)
  const [search, setSearch] = useState('')
  const [sentSearch, setSentSearch] = useState('')
  const [isChoosingDates, setIsChoosingDates] = useState(false)
  const [isMoreOpen, setIsMoreOpen] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setSentSearch(search), TYPING_PAUSE)
    return () => clearTimeout(timer)
  }, [search])

  const { manager_details: manager, request_type_id } = context
  const isTeam = request_type_id === 2
  const isWithdrawn = request_type_id === 3
  const filters = feature.filters()

  function log(event: ListEvent) {
    const filter = filters.find(({ value }) => value === status)?.label ?? ''
    const name = feature.events(context, filter.toLowerCase().replaceAll(' ', '_'))[event]
    if (name) firebaseLogEvent(name)
  }

  const queryOf = (page: number) => listQuery(feature, context, { status, dates, search: sentSearch }, page)
  const list = usePagedList(queryOf(1), (page) => {
    log('filter')
    return call(feature.controller, context.api, { queryString: queryOf(page) }).then(asList<Item>)
  })
  const bulk = useBulkApproval(feature, context, log, () => void list.reload())
  const { ticked } = bulk
  const shown = ticked
    ? list.items.filter((item) => item.is_editable)
    : matchingRequests(feature, context, { status, dates, search }, list.items)

  // Where the device hides all that has come, the next page may hold something to show.
  const hidesAll = !ticked && !list.loading && !list.hasFailed && shown.length === 0
  const loadMore = useEffectEvent(() => void list.loadMore())
  useEffect(() => {
    if (hidesAll) loadMore()
  }, [hidesAll])

  function closeSearch() {
    setIsSearching(false)
    setSearch('')
    setSentSearch('')
  }

  function openMore() {
    log('openMore')
    setIsMoreOpen(true)
  }

  function openDates() {
    log('openDates')
    setIsChoosingDates(true)
  }

  function answerDates(range: DateRange | null) {
    setIsChoosingDates(false)
    if (range) setDates(range)
    else log('cancelDates')
  }

  function press(item: Item) {
    if (bulk.ticked) return bulk.toggle(item)
    log('openRequest')
    const ofItem = context.all_team_request ? { ...context, manager_details: item.manager } : context
    feature.open(item, ofItem, dates)
  }

  const openReport = () => open('GenerateReportContainer', { ...feature.report, generate_for: isTeam ? 3 : 1 })

  function headerActions(): HeaderAction[] {
    if (ticked)
      return [{ label: t('common.cancel'), iconName: 'cancel', color: colors.velmoraFontRed, onPress: bulk.leave }]
    const actions: HeaderAction[] = [
      {
        label: t('common.search'),
        iconName: 'search',
        onPress: () => {
          log('search')
          setIsSearching(true)
        },
      },
    ]
    if (isWithdrawn || !feature.dates) return actions
    const more = { label: t('accessibility.options'), iconName: 'options', onPress: openMore } as const
    const clock = { label: t('leaves.filter_dates'), iconName: 'clock', onPress: openDates } as const
    return [...actions, feature.report && !manager ? more : clock]
  }

  const canStartBulk = feature.bulk && isTeam && !ticked && (status === null || status === RequestStatus.pending)

  return (
    <ScreenLayout
      headerText={context.header_text}
      disableHeader={isSearching && !ticked}
      onBack={onBack}
      actions={headerActions()}
      busy={bulk.busy}
      firebase={feature.firebase(context)}
    >
      {isSearching && !ticked ? <SearchBar value={search} onChangeText={setSearch} onCancel={closeSearch} /> : null}
      <ManagerBanner manager={manager} />
      {context.all_team_request ? <OnBehalfBanner managerName={t('travel.team_requests').toUpperCase()} /> : null}
      {isWithdrawn ? null : <HorizontalFilterList options={filters} selected={status} onSelect={setStatus} />}
      <PagedList
        list={ticked ? { ...list, refresh: doNothing, loadMore: doNothing } : list}
        items={shown}
        bottomSpace={canStartBulk ? 80 : undefined}
        keyOf={(item) => String(feature.idOf(item))}
        renderItem={(item) => (
          <RequestListRow
            {...feature.toRow(item, context)}
            bulkApproveEnabled={ticked !== null}
            isSelected={ticked?.includes(item.company_approval_routing_request_id ?? '')}
            rowOnPress={() => press(item)}
          />
        )}
        header={
          dates ? (
            <DateRangeHeader
              {...dates}
              onPress={() => {
                log('clearDates')
                setDates(null)
              }}
            />
          ) : undefined
        }
      />
      {canStartBulk ? (
        <Touchable
          role="button"
          aria-label={t('leaves.my_request.bulk_approve')}
          onPress={bulk.start}
          style={styles.bulk}
        >
          <Icons name="checkbox" size={22} color={colors.velmoraWhite} />
        </Touchable>
      ) : null}
      {ticked?.length ? (
        <BottomButtonBar
          buttons={[
            { text: t('leaves.my_request.approve_selected'), iconName: 'tick', onPress: () => void bulk.approve() },
          ]}
        />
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
          log('closeMore')
          setIsMoreOpen(false)
        }}
      />
      <DateRangeModal visible={isChoosingDates} limitDate={feature.dates?.limitDate} onAnswer={answerDates} />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  bulk: {
    position: 'absolute',
    right: 20,
    bottom: 24,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.velmoraOrange,
    boxShadow: '0 2px 6px rgba(43, 43, 43, 0.3)',
  },
})
