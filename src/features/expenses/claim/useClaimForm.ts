import { useState } from 'react'

import { expensesActionExecute } from '../../../actions/expenses'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { managerQuery } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { useDraft } from '../../../requests/useDraft'
import { useDraftSaving } from '../../../requests/useDraftSaving'
import { useSubmission } from '../../../requests/useSubmission'
import { t } from '../../../texts/translator'
import { confirm } from '../../../ui/dialogs'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { rulesOf } from '../generations'
import type { ClaimDrafts } from './claimDrafts'
import { claimBody, type ClaimForm, type ClaimFormProps } from './ClaimForm'

/** What a kind of claim makes of its form. */
interface Kind<Form extends ClaimForm> {
  drafts: ClaimDrafts<Form>
  start: () => Form
  /** What the claim comes to, as "12.50"; nothing while nobody knows. */
  amountOf: (form: Form) => string | undefined
  /**
   * What is missing or wrong, and what is sent besides the values that all claims have. Nothing while the form shows no
   * price for it: then nobody is asked whether to send it.
   */
  complete: (form: Form) => { faults: string[]; body: object } | undefined
}

const home = 'ExpenseModuleHomeContainer'

/** The form of a claim from its first value to the list that shows the claim, or the draft. `ClaimScreen` draws it. */
export function useClaimForm<Form extends ClaimForm>(props: ClaimFormProps<Form>, kind: Kind<Form>) {
  const { expense_policy_detail: policy, expense_request_type, begun } = props
  const { drafts, amountOf, complete } = kind
  const manager = expense_request_type.manager_details
  const { busy, call, track } = useCall()
  const submit = useSubmission(track)
  const save = useDraftSaving(() => import('./ExpenseDraftListContainer'))
  const [form, setForm] = useState(kind.start)
  const [isChanged, setIsChanged] = useState(false)
  const goBack = useGuardedBack(isChanged && t('expense.expense_form_labels.request_discard_alert'))
  const draft = useDraft({
    drafts,
    begun,
    manager,
    isChanged,
    write: () => ({
      content: {
        company_expense_policy_id: policy.company_expense_policy_id,
        policy_display_name: policy.display_name,
        amount: amountOf(form),
        form: { ...form, attachments: [] },
      },
      attachments: form.attachments,
    }),
  })
  const context = requestContext('expense', 'my_requests', manager)

  function change(update: Partial<Form> | ((before: Form) => Partial<Form>)) {
    setForm((before) => ({ ...before, ...(typeof update === 'function' ? update(before) : update) }))
    setIsChanged(true)
  }

  async function sendForm() {
    const completed = complete(form)
    if (!completed) return
    await submit({
      question: rulesOf(policy).question(amountOf(form)),
      events: {
        ask: 'click_submit_apply_expenses',
        refuse: 'click_no_submit_apply_expenses',
        send: 'click_yes_submit_apply_expenses',
      },
      findFaults: () => completed.faults,
      send: () =>
        call(expensesActionExecute, 'post_create_request', {
          ...claimBody(policy, form),
          ...completed.body,
          queryString: managerQuery(manager, ''),
        }),
      refusalTitle: t('common.error'),
      done: t('expense.expense_claim.expense_submit'),
      draft,
      home,
      openList: () => rulesOf(policy).openList(context),
    })
  }

  const saveForm = () =>
    save({
      async ask() {
        const isSure = await confirm(t('expense.expense_form_labels.save_draft_request'))
        if (isSure) firebaseLogEvent(`click_save_apply_expenses${manager ? '_on_behalf' : ''}`)
        return isSure
      },
      write: () => track(draft.save()),
      done: t('expense.expense_claim.save_draft_success'),
      home,
      openDrafts: () =>
        open('ExpenseDraftListContainer', {
          expense_request_type: context,
          generation: policy.generation,
          known: { expense_policy_detail: policy, expense_request_type, travelRequests: props.travelRequests },
        }),
    })

  return { ...props, policy, manager, form, change, busy, track, goBack, sendForm, saveForm }
}

/** The form as its fields need it, whatever the kind of claim. */
export interface Claim extends Pick<
  ReturnType<typeof useClaimForm<ClaimForm>>,
  'policy' | 'manager' | 'busy' | 'track' | 'goBack' | 'sendForm' | 'saveForm'
> {
  form: ClaimForm
  change: (update: Partial<ClaimForm> | ((before: ClaimForm) => Partial<ClaimForm>)) => void
}
