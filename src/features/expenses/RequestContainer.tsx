import { expensesActionExecute } from '../../actions/expenses'
import { useCall } from '../../api/useCall'
import { useWaiting } from '../../api/useWaiting'
import { open } from '../../platform/navigation'
import { requestContext } from '../../requests/RequestListContext'
import { t } from '../../texts/translator'
import { ListRow } from '../../ui/ListRow'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'

/** Offers to ask for leave or to claim an expense. */
export default function RequestContainer() {
  const { waitFor } = useWaiting()
  const { busy, call } = useCall()

  /** The expense types show what the store holds, so they are fetched first. Without a reply they try again themselves. */
  async function openExpenseTypes() {
    const reply = await waitFor(call(expensesActionExecute, 'get_policies'))
    if (reply) open('ExpenseTypesContainer', { expense_request_type: requestContext('expense', 'my_requests') })
  }

  return (
    <ScreenLayout headerText={t('common.select_request')} busy={busy}>
      <ListRow
        left={<Picture source={require('../../resources/assets/newImg/leave.png')} size={32} />}
        title={t('leaves.title')}
        iconName="arrow-right"
        onPress={() => open('MyLeavesContainer')}
      />
      <ListRow
        left={<Picture source={require('../../resources/assets/newImg/expense.png')} size={32} />}
        title={t('expense.title')}
        iconName="arrow-right"
        onPress={() => void openExpenseTypes()}
      />
    </ScreenLayout>
  )
}
