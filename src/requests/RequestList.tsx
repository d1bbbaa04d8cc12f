import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { useCall } from '../api/useCall'
import { usePagedList } from '../api/usePagedList'
import { firebaseLogEvent } from '../platform/analytics'
import { open, pop } from '../platform/navigation'
import { t } from '../texts/translator'
import { BottomButtonBar } from '../ui/BottomButtonBar'
import { colors } from '../ui/colors'
import { confirm, notify } from '../ui/dialogs'
import type { HeaderAction } from '../ui/HeaderBar'
import { HorizontalFilterList } from '../ui/HorizontalFilterList'
import { Icons } from '../ui/Icons'
import { OptionSheet } from '../ui/OptionSheet'
import { PagedList } from '../ui/PagedList'
import { RequestStatus } from '../ui/requestStatus'
import { ScreenLayout } from '../ui/ScreenLayout'
import { SearchBar } from '../ui/SearchBar'
import { DateRangeHeader } from './DateRangeHeader'
import { type DateRange, DateRangeModal } from './DateRangeModal'
import { listQuery, matchingRequests } from './listQuery'
import { onBehalfText } from './ManagerDetails'
import { OnBehalfBanner } from './OnBehalfBanner'
import type { Id, ListedRequest, ListEvent, RequestFeature } from './RequestFeature'
import { type RequestListContext, type RequestModule, scopeQuery } from './RequestListContext'
import { RequestListRow } from './RequestListRow'

/** Milliseconds after the last letter before the server is asked. */
const TYPING_PAUSE = 250

interface Props<Module extends RequestModule, Item extends ListedRequest, Bulk extends string> {
  feature: RequestFeature<Module, Item, Bulk>
  context: RequestListContext<Module>
  onBack?: () => void
}

/** The requests of a module: one's own, a team's, the withdrawn ones, or those of all teams for which the user acts. */
export function RequestList<Module extends RequestModule, Item extends ListedRequest, Bulk extends string = never>({
  feature,
  context,
  onBack = () => pop(),
}: Props<Module, Item, Bulk>) {
  const { busy, call } = useCall()
  const [status, setStatus] = useState<number | null>(null)
  const [dates, setDates] = useState<DateRange | null>(null)
  const [isSearching, setIsSearching] = useState(false)
  const [search, setSearch] = useState('')
  const [sentSearch, setSentSearch] = useState('')
  const [isChoosingDates, setIsChoosingDates] = useState(false)
  const [isMoreOpen, setIsMoreOpen] = useState(false)
  /** What is ticked for a bulk approval, in the order of ticking; null outside of one. */
  const [ticked, setTicked] = useState<Id[] | null>(null)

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
  const list = usePagedList<Item>(queryOf(1), (page) => {
    log('filter')
    return call(feature.controller, context.api, { queryString: queryOf(page) })
  })
  const shown = ticked
    ? list.items.filter((item) => item.is_editable)
    : matchingRequests(feature, context, { status, dates, search }, list.items)

  // Where the device hides all that has come, the next page may hold something to show.
  const hidesAll = !ticked && !list.loading && !list.hasFailed && shown.length === 0
  const loadMore = useEffectEvent(() => void list.loadMore())
  useEffect(() => {
    if (hidesAll) loadMore()
  }, [hidesAll])

  function chooseFilter(value: number | null) {
    // Nothing is approved that the user no longer sees.
    if (ticked) setTicked([])
    setStatus(value)
  }

  function closeSearch() {
    setIsSearching(false)
    setSearch('')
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

  function leaveBulk() {
    log('leaveBulk')
    setTicked(null)
    void list.reload()
  }

  async function approveTicked(ids: Id[], bulk: NonNullable<typeof feature.bulk>) {
    log('approveSelected')
    if (!(await confirm(t(bulk.question, { count: ids.length })))) return log('cancelBulk')
    log('confirmBulk')
    const body = { company_approval_routing_request_ids: ids, queryString: scopeQuery(context, '') }
    const reply = await call(feature.controller, bulk.api, body)
    setTicked(null)
    if (reply.ok) await notify(t('common.success'), t(bulk.success, { count: Number(reply.body.total_approved) }))
    else await notify('', reply.message)
    void list.reload()
  }

  function press(item: Item) {
    const id = item.company_approval_routing_request_id
    if (!ticked) {
      log('openRequest')
      const ofItem = context.all_team_request ? { ...context, manager_details: item.manager } : context
      return feature.open(item, ofItem, dates)
    }
    if (id) setTicked(ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id])
  }

  const openReport = () => open('GenerateReportContainer', { ...feature.report, generate_for: isTeam ? 3 : 1 })

  function headerActions(): HeaderAction[] {
    if (ticked)
      return [{ label: t('common.cancel'), iconName: 'cancel', color: colors.velmoraFontRed, onPress: leaveBulk }]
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
  const still = async () => {}

  return (
    <ScreenLayout
      headerText={context.header_text}
      disableHeader={isSearching && !ticked}
      onBack={onBack}
      actions={headerActions()}
      busy={busy && !list.loading}
      firebase={feature.firebase(context)}
    >
      {isSearching && !ticked ? <SearchBar value={search} onChangeText={setSearch} onCancel={closeSearch} /> : null}
      {manager ? <OnBehalfBanner managerName={onBehalfText(manager)} /> : null}
      {context.all_team_request ? <OnBehalfBanner managerName={t('travel.team_requests').toUpperCase()} /> : null}
      {isWithdrawn ? null : <HorizontalFilterList options={filters} selected={status} onSelect={chooseFilter} />}
      <PagedList
        list={ticked ? { ...list, refresh: still, loadMore: still } : list}
        items={shown}
        keyOf={(item) => String(feature.idOf(item))}
        renderItem={(item, index) => (
          <RequestListRow
            {...feature.toRow(item, context)}
            index={index}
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
        <Pressable
          role="button"
          aria-label={t('leaves.my_request.bulk_approve')}
          onPress={() => {
            log('startBulk')
            setTicked([])
          }}
          style={styles.bulk}
        >
          <Icons name="checkbox" size={22} color={colors.velmoraWhite} />
        </Pressable>
      ) : null}
      {ticked?.length && feature.bulk ? (
        <BottomButtonBar
          buttons={[
            {
              text: t('leaves.my_request.approve_selected'),
              iconName: 'tick',
              onPress: () => void approveTicked(ticked, feature.bulk!),
            },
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
