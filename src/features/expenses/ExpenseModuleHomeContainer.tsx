/*
 * Puts together the start screen for expense claims. `useRequestTiles` makes the tiles from the
 * openers given here, and `ModuleHome` shows them above or beside a way to submit a claim.
 * `manager_details` goes into the request context of the lists, the drafts and new claims, and
 * alters the logged names; `isEarlier` selects other scenes and the generation of the drafts.
 */
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import type { ManagerDetails } from '../../requests/ManagerDetails'
import { ModuleHome } from '../../requests/ModuleHome'
import { requestContext } from '../../requests/RequestListContext'
import { useRequestTiles } from '../../requests/useRequestTiles'
import { t } from '../../texts/translator'

interface Props {
  manager_details?: ManagerDetails
  /** Leads to the earlier screens. */
  isEarlier?: boolean
}

/** Where everything about expense claims begins, for the user or for the manager in whose place the user acts. */
export default function ExpenseModuleHomeContainer({ manager_details, isEarlier }: Props) {
  // Empty rather than undefined, because it is put inside event names: `click_draft_expenses` for
  // the user, `click_draft_on_behalf_expenses` for a manager.
  const onBehalf = manager_details ? '_on_behalf' : ''
  // Drafts and new claims share this context; it is always that of `my_requests`, with the manager
  // in it if there is one.
  const ownRequests = () => ({ expense_request_type: requestContext('expense', 'my_requests', manager_details) })

  const tiles = useRequestTiles(manager_details, {
    openList: (kind) => {
      // The event has the singular where the kind has the plural: `my_requests` is logged as
      // `click_my_request_expenses`.
      firebaseLogEvent(`click_${kind.replace('requests', 'request')}_expenses`)
      open('ExpenseRequestListContainer', { expense_request_type: requestContext('expense', kind, manager_details) })
    },
    openDrafts: () => {
      firebaseLogEvent(`click_draft${onBehalf}_expenses`)
      open('ExpenseDraftListContainer', { ...ownRequests(), generation: isEarlier ? 'earlier' : 'current' })
    },
    openManagers: () => open(isEarlier ? 'TeamListContainer' : 'OnBehalfOfContainer', { action_type: 'expense' }),
  })

  return (
    <ModuleHome
      title={t('expense.expense_request.expenses')}
      heading={t('expense.expense_request.manage_expense')}
      manager={manager_details}
      firebase={{
        sceneName: manager_details ? 'on_behalf_of_manager_expenses_screen' : 'expenses_screen',
        className: 'ExpensesScreen',
        logEvent: manager_details ? 'view_on_behalf_manager_expenses_screen' : 'view_expenses_screen',
      }}
      tiles={[tiles.myRequests, tiles.teamRequests, tiles.withdrawn, tiles.drafts, tiles.onBehalf]}
      submit={{
        text: t('expense.expense_request.submit_expense'),
        onPress: () => {
          // An empty `onBehalf` stays empty through `&&`, which gives `click_submit_expense`. With
          // a manager it is `click_submit_expense_on_behalf_expenses`, a different pattern from
          // that of the drafts.
          firebaseLogEvent(`click_submit_expense${onBehalf && '_on_behalf_expenses'}`)
          open(isEarlier ? 'ExpenseTypesContainer' : 'ExpensePolicyListContainer', ownRequests())
        },
      }}
    />
  )
}
