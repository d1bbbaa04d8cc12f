import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { OutlinedValueBox } from '../../../ui/OutlinedTextInput'
import { hasTravelRequest } from '../ExpensePolicy'
import type { SelectedTravelRequest } from './SelectedTravelRequest'
import type { Claim } from './useClaimForm'

interface Props {
  claim: Claim
  /** Where more follows from the choice than the link. */
  onPick?: (request: SelectedTravelRequest) => void
}

/** Links a claim to an approved travel request, where its policy knows them. */
export function TravelRequestField({ claim, onPick }: Props) {
  const { policy, form, manager, change } = claim
  const label = t('expense.expense_form_labels.travel_request')
  const pick = onPick ?? ((selectedTravelRequest) => change({ selectedTravelRequest }))
  if (!hasTravelRequest(policy)) return null
  return (
    <OutlinedValueBox
      placeholder={label}
      textValue={form.selectedTravelRequest?.name}
      rightIconName="arrow-right"
      onPress={() => open('TravelRequestSelectionScene', { manager, onPick: pick })}
    />
  )
}
