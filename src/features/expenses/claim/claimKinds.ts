import { open } from '../../../platform/navigation'
import type { Draft, DraftOwner } from '../../../requests/draftStore'
import { allowanceDrafts, allowanceEnteredBefore } from '../allowance/AllowanceForm'
import { genericDrafts, genericEnteredBefore } from '../generic/GenericForm'
import { mileageDrafts, mileageEnteredBefore } from '../mileage/MileageForm'
import { ClaimCategory } from '../claimCategories'
import type { ExpenseClaim } from '../requests/ExpenseClaim'
import type { ClaimDraft, ClaimDrafts } from './claimDrafts'
import type { ClaimForm, ClaimFormProps, ClaimOpening } from './ClaimForm'
import type { EnteredBefore } from './enteredBefore'
import { renewTravelRequest } from './SelectedTravelRequest'

/** A draft of any kind, with what can be done with it. */
export interface SavedClaim extends Draft<ClaimDraft<ClaimForm>> {
  /** Reads its attachments, which takes a while, and yields what opens its form. */
  read: () => Promise<(opening: ClaimOpening) => void>
  remove: () => Promise<void>
}

interface ClaimKind {
  openNew: (opening: ClaimOpening) => void
  /** Opens the form with what a claim holds, to send it again. */
  openAgain: (opening: ClaimOpening, claim: ExpenseClaim) => void
  drafts: (owner: DraftOwner) => Promise<SavedClaim[]>
}

const claimKind = <Form extends ClaimForm>(
  openForm: (props: ClaimFormProps<Form>) => void,
  enteredBefore: EnteredBefore<Form>,
  store: ClaimDrafts<Form>,
): ClaimKind => ({
  openNew: openForm,
  openAgain: (opening, claim) =>
    openForm({ ...opening, user_data: enteredBefore(claim, opening.expense_policy_detail, opening.travelRequests) }),
  drafts: async (owner) =>
    (await store.list(owner)).map((draft) => ({
      ...draft,
      async read() {
        const attachments = await store.attachmentsOf(draft.id)
        return (opening) => {
          const selectedTravelRequest = renewTravelRequest(draft.form.selectedTravelRequest, opening.travelRequests)
          openForm({
            ...opening,
            begun: { id: draft.id, request: 'new' },
            user_data: { ...draft.form, attachments, selectedTravelRequest },
          })
        }
      },
      remove: () => store.remove(draft.id),
    })),
})

/** The current form, or the earlier one. */
const formOf = <Form, Earlier>({ expense_policy_detail }: ClaimOpening, form: Form, earlier: Earlier) =>
  expense_policy_detail.generation === 'current' ? form : earlier

/** By the category of their policy. */
const kinds = new Map<number | undefined, ClaimKind>([
  [
    ClaimCategory.generic,
    claimKind(
      (props) => open(formOf(props, 'GenericExpenseForm', 'GenericExpenseContainer'), props),
      genericEnteredBefore,
      genericDrafts,
    ),
  ],
  [
    ClaimCategory.mileage,
    claimKind(
      (props) => open(formOf(props, 'MileageExpenseForm', 'TransportationMileageContainer'), props),
      mileageEnteredBefore,
      mileageDrafts,
    ),
  ],
  [
    ClaimCategory.allowance,
    claimKind(
      (props) => open(formOf(props, 'AllowanceExpenseForm', 'TravelAllowanceContainer'), props),
      allowanceEnteredBefore,
      allowanceDrafts,
    ),
  ],
])

/** Nothing for a kind that this version of the application doesn't know. */
export const claimKindOf = (category: number | undefined) => kinds.get(category)

/** The unfinished claims of all kinds. */
export const savedClaims = async (owner: DraftOwner): Promise<SavedClaim[]> =>
  (await Promise.all([...kinds.values()].map(({ drafts }) => drafts(owner)))).flat()
