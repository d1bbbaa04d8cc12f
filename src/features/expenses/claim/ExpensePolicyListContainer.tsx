/*
 * Lists the expense policies, narrowed by the header search and ordered by category, and opens the
 * form that suits the chosen one. Without a purchase, the category decides the kind of claim and
 * the kind opens its own form. With a purchase from the store, only generic policies lead on, and
 * their form starts with what was bought. The other rows are then greyed but still answer a tap,
 * with an explanation.
 */
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { colors } from '../../../ui/colors'
import { notify } from '../../../ui/dialogs'
import { Icons } from '../../../ui/Icons'
import { ListRow } from '../../../ui/ListRow'
import { LoadedList } from '../../../ui/LoadedList'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useHeaderSearch } from '../../../ui/useHeaderSearch'
import { ClaimCategory } from '../claimCategories'
import type { ExpensePolicy } from '../ExpensePolicy'
import { type Generation, rulesOf } from '../generations'
import { generatePolicyIcons } from '../generatePolicyIcons'
import { claimKindOf } from './claimKinds'
import { purchaseEntered, type StorePurchase } from './StorePurchase'
import { useClaimOpening } from './useClaimOpening'

const firebase = {
  sceneName: 'select_expense_type_screen',
  className: 'SelectExpenseTypeScreen',
  logEvent: 'view_select_expense_type_screen',
}

const isGeneric = ({ expense_category_id }: ExpensePolicy) => expense_category_id === ClaimCategory.generic

/**
 * Sorts upwards, with a missing category counted as 0: categories 3, none, 1 come out as none, 1,
 * 3. Policies of equal category keep their loaded order, as the sort is stable. It is applied to
 * the copy that filter makes, so the loaded data isn't reordered.
 */
const byCategory = (one: ExpensePolicy, other: ExpensePolicy) =>
  (one.expense_category_id ?? 0) - (other.expense_category_id ?? 0)

interface Props {
  /** The store opens this screen with what was bought. */
  expense_request_type: RequestListContext<'expense'> &
    ({ isRedirectedFromVoucherPurchase?: false } | ({ isRedirectedFromVoucherPurchase: true } & StorePurchase))
  /** The forms to which it leads. */
  generation?: Generation
}

/** Where a claim begins: with the type of the expense. A purchase in the store is no mileage or allowance. */
export default function ExpensePolicyListContainer({ expense_request_type, generation }: Props) {
  const manager = expense_request_type.manager_details
  // Stays undefined unless the flag is true, so the checks below need only ask whether there is a
  // purchase.
  const purchase = expense_request_type.isRedirectedFromVoucherPurchase ? expense_request_type : undefined
  const { loadPolicies } = useClaimOpening(expense_request_type, generation)
  const policies = useLoad(loadPolicies, checkPurchase)
  const search = useHeaderSearch({
    placeholder: t('expense.expense_form_labels.expense_type_search'),
    onOpen: () => firebaseLogEvent('click_search_select_expense_type'),
    onCancel: () => firebaseLogEvent('click_cancel_search_select_expense_type'),
  })

  // Tells the user as soon as the policies are loaded that none of them can take the purchase,
  // since every row would then be greyed. An empty list gives the same message, because some() is
  // false for it.
  function checkPurchase(loaded: ExpensePolicy[]) {
    if (!purchase || loaded.some(isGeneric)) return
    void notify(
      t('expense.expense_form_labels.no_generic_expense'),
      t('expense.expense_form_labels.no_generic_expense_subtitle'),
    )
  }

  // The branches depend on their order. Without a purchase, a known kind opens its form; an
  // unknown one gives a message where the policy's rules announce kinds, and otherwise the tap
  // does nothing. Only the last two branches deal with a purchase: a generic policy opens the form
  // directly, because it has to pass user_data along with the opening, and any other policy gets
  // the explanation.
  function choose(policy: ExpensePolicy) {
    const opening = { expense_policy_detail: policy, expense_request_type }
    const kind = claimKindOf(policy.expense_category_id)
    if (!purchase && kind) kind.openNew(opening)
    else if (!purchase) void (rulesOf(policy).announcesKinds && notify(t('common.to_be_implemented')))
    else if (isGeneric(policy)) open('GenericExpenseForm', { ...opening, user_data: purchaseEntered(policy, purchase) })
    else
      void notify(
        t('expense.expense_form_labels.select_available_expense'),
        t('expense.expense_form_labels.select_available_expense_subtitle'),
      )
  }

  return (
    <ScreenLayout headerText={t('expense.expense_form_labels.expense_type_label')} search={search} firebase={firebase}>
      <OnBehalfBanner manager={manager} />
      <LoadedList
        load={policies}
        items={policies.data?.filter(({ display_name }) => search.finds(display_name)).sort(byCategory)}
        keyOf={({ company_expense_policy_id }) => String(company_expense_policy_id)}
        renderItem={(policy) => (
          <ListRow
            left={<Icons name={generatePolicyIcons(policy)} size={24} color={colors.velmoraOrange} />}
            title={policy.display_name}
            description={policy.policy_description}
            iconName="arrow-right"
            isGreyed={purchase && !isGeneric(policy)}
            onPress={() => choose(policy)}
          />
        )}
      />
    </ScreenLayout>
  )
}
