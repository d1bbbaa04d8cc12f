import { t } from '../texts/translator'
import { BottomButtonBar } from '../ui/BottomButtonBar'
import { PagedList } from '../ui/PagedList'
import { DateRangeHeader } from './DateRangeHeader'
import { DateRangeModal } from './DateRangeModal'
import type { ListedRequest } from './RequestFeature'
import { RequestListRow } from './RequestListRow'
import type { RequestListState } from './useRequestList'

/** While requests are being ticked, the list must not change. */
const doNothing = () => {}

interface Props<Item extends ListedRequest> {
  requests: RequestListState<Item>
  /** The most days of a range of dates. */
  limitDate?: number
}

/** The requests of a list, with what is common to all such lists: ticking, and the choice of a range of dates. */
export function RequestRows<Item extends ListedRequest>({ requests, limitDate }: Props<Item>) {
  const { list, ticked, isTicked, rowOf, press, bulk, dates, clearDates, isChoosingDates, answerDates } = requests
  const approveSelected = {
    text: t('leaves.my_request.approve_selected'),
    iconName: 'tick',
    onPress: () => bulk.approve(list.shown.filter(isTicked)),
  } as const

  return (
    <>
      <PagedList
        list={ticked ? { ...list, refresh: doNothing, loadMore: doNothing } : list}
        renderItem={(item) => (
          <RequestListRow
            {...rowOf(item)}
            bulkApproveEnabled={ticked !== null}
            isSelected={isTicked(item)}
            rowOnPress={() => press(item)}
          />
        )}
        header={dates ? <DateRangeHeader {...dates} onPress={clearDates} /> : undefined}
      />
      {ticked?.length ? <BottomButtonBar buttons={[approveSelected]} /> : null}
      <DateRangeModal visible={isChoosingDates} limitDate={limitDate} onAnswer={answerDates} />
    </>
  )
}
