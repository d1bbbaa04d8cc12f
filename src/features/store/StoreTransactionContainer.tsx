/*
 * Shows what the user has bought in two tabs, vouchers and other purchases, both cut from one
 * loaded history. Until that history arrives, the list kept in the Redux store from an earlier
 * visit stands in for it. The tab index and the voucher filter are local state: together they
 * decide which rows `shown` holds, and choosing a filter also switches the tab. A tap on a row
 * opens the detail screen, which gets just the id.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

import { servicesActionExecute } from '../../actions/services'
import { list } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, useScene } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t, type TextKey } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { HorizontalFilterList } from '../../ui/HorizontalFilterList'
import { LoadedList } from '../../ui/LoadedList'
import { OptionSheet } from '../../ui/OptionSheet'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useGuardedBack } from '../../ui/useGuardedBack'
import { type StoreTransaction, storeTransaction, type VoucherState, voucherState } from './StoreProduct'
import { StoreProductRow } from './StoreProductRow'
import { writeExpiry } from './WareDetails'

/**
 * The value of the voucher tab, compared with `index` throughout; the history tab is 1. Callers
 * pass the same numbers as `screen`, as the detail screen does with 0 when it leads back here.
 */
const VOUCHERS = 0

/**
 * Text keys by voucher state. `as const` keeps them as literal types, so that they still count as
 * text keys when `t` gets them; a plain string wouldn't.
 */
const stateNames = {
  available: 'store.transaction.use',
  used: 'store.transaction.used',
  redeemed: 'store.transaction.redeemed',
} as const

const FILTERS: { label: TextKey; value: VoucherState | 'all' }[] = [
  { label: 'store.transaction.filter_status_all', value: 'all' },
  { label: 'store.transaction.filter_status_available', value: 'available' },
  { label: 'store.transaction.filter_status_used', value: 'used' },
  { label: 'store.transaction.filter_status_redeemed', value: 'redeemed' },
]

interface Props {
  /** The tab to begin with. */
  screen: number
  /** Opened to look whether something was bought: the way back leads to where the user was. */
  isLook?: boolean
}

/** What the user has bought: codes to use, and the rest. */
export default function StoreTransactionContainer({ screen, isLook }: Props) {
  const scene = useScene()
  const { call } = useCall()
  const [index, setIndex] = useState(screen)
  const [filter, setFilter] = useState<VoucherState | 'all'>('all')
  const [optionsModalVisible, setOptionsModalVisible] = useState(false)
  // The request asks for the whole history at once. Tabs and filters work on the loaded list, so
  // switching between them sends nothing.
  const history = useLoad(() => call(servicesActionExecute, 'get_history').then(as(list(storeTransaction))))
  // The detail screen reports through the same module after it has tried to redeem a voucher, so
  // the list can load again and show the new state.
  useRecordChanges(history.reload)
  /** Of an earlier visit. */
  const known = useAppSelector((state) => state.servicesReducer.transactions)
  // An empty list from the server counts as an answer and replaces the earlier one, since `??`
  // falls back just on null or undefined. The kept list goes through the same reader, so the code
  // below meets one shape.
  const transactions = history.data ?? list(storeTransaction)(known)
  const isVoucherTab = index === VOUCHERS
  // A purchase with an empty `voucher` belongs to the history tab, where the filter has no say.
  // With the filter at "used", the voucher tab keeps a purchase that has a code and whose
  // `voucherState` is "used", while the history tab stays as it was.
  const shown = transactions.filter((one) =>
    isVoucherTab ? one.voucher && (filter === 'all' || voucherState(one) === filter) : !one.voucher,
  )
  // After a look, this screen just closes. Otherwise the user goes back to the home of the store,
  // and where `closeTo` reports that it couldn't get there, that screen takes the place of this
  // one.
  const goBack = useGuardedBack(false, () => {
    if (isLook) scene.close()
    else if (!scene.closeTo('StoreCategoryContainer')) scene.replace('StoreCategoryContainer')
  })

  // Runs on arrival and whenever the voucher tab is entered or left. A filter chosen in the
  // history tab is therefore logged as a view of the vouchers too, because it changes the tab.
  useEffect(() => {
    firebaseLogEvent(isVoucherTab ? 'view_voucher_tab_services' : 'view_history_tab_services')
  }, [isVoucherTab])

  return (
    <ScreenLayout
      headerText={t('store.transaction.title')}
      onBack={goBack}
      actions={[
        {
          label: t('store.transaction.filter'),
          iconName: 'options',
          onPress: () => {
            firebaseLogEvent('click_store_transactions_filter_options')
            setOptionsModalVisible(true)
          },
        },
      ]}
      firebase={{ sceneName: 'services_history_screen', className: 'ServicesHistoryScreen' }}
    >
      <HorizontalFilterList
        options={[
          { label: t('store.transaction.voucher'), value: VOUCHERS },
          { label: t('store.transaction.history'), value: 1 },
        ]}
        selected={index}
        onSelect={(tab) => {
          // The event is chosen by `tab`, as `index` still holds the previous tab until the next
          // render.
          firebaseLogEvent(tab === VOUCHERS ? 'click_voucher_tab_services' : 'click_history_tab_services')
          setIndex(tab)
        }}
      />
      <LoadedList
        // Each tab begins at its top.
        key={index}
        load={history}
        areKept
        items={shown}
        keyOf={({ id }) => String(id)}
        renderItem={(one) => (isVoucherTab ? <VoucherRow voucher={one} /> : <HistoryRow purchase={one} />)}
      />
      <OptionSheet
        visible={optionsModalVisible}
        title={t('store.transaction.filter')}
        options={FILTERS.map(({ label, value }) => ({ label: t(label), value }))}
        selected={filter}
        onChoose={(value) => {
          firebaseLogEvent(`filter_view_${value}_voucher`)
          setFilter(value)
          // Only vouchers have a state.
          setIndex(VOUCHERS)
        }}
        onDismiss={() => {
          firebaseLogEvent('click_close_store_transactions_filter_options')
          setOptionsModalVisible(false)
        }}
      />
    </ScreenLayout>
  )
}

/**
 * The state settles the label, the colours and the name of the event. An available voucher logs
 * "click_use_voucher_services", a used one "click_used_voucher_services".
 */
function VoucherRow({ voucher }: { voucher: StoreTransaction }) {
  const state = voucherState(voucher)
  // An empty date leaves the subtitle out, rather than showing the expiry text with nothing in it.
  const expiryDate = writeExpiry(voucher.expiryDate)
  return (
    <StoreProductRow
      image={voucher.image}
      subHeader={voucher.subCategoryName}
      name={voucher.title}
      subtitle={expiryDate ? t('store.transaction.expiry', { expiryDate }) : undefined}
      customRightElement={
        <AppText textStyle={[styles.state, state !== 'available' && styles.over]}>{t(stateNames[state])}</AppText>
      }
      onPress={() => {
        firebaseLogEvent(`click_${state === 'available' ? 'use' : state}_voucher_services`)
        open('StoreTransactionDetailContainer', { item: { id: voucher.id } })
      }}
    />
  )
}

/**
 * The amount is shown as the server wrote it, behind the currency sign, without being parsed or
 * rounded.
 */
const HistoryRow = ({ purchase }: { purchase: StoreTransaction }) => (
  <StoreProductRow
    image={purchase.image}
    subHeader={purchase.subCategoryName}
    name={purchase.title}
    customRightElement={<AppText textStyle={styles.price}>{`${t('currency.rm')}${purchase.amount}`}</AppText>}
    onPress={() => open('StoreTransactionDetailContainer', { item: { id: purchase.id } })}
  />
)

/**
 * `over` comes after `state` in the style list, so it replaces the two colours and leaves the
 * shape of the badge alone.
 */
const styles = StyleSheet.create({
  state: {
    minWidth: 64,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.velmoraWhite,
    backgroundColor: colors.velmoraCyanBlue,
  },
  over: { color: colors.velmoraTextGrey, backgroundColor: colors.velmoraBackgroundGrey },
  price: { fontSize: 14, fontWeight: '600' },
})
