/*
 * Shows the duration, the rate and the total of an allowance claim. It holds no state: the figures
 * are worked out from the policy and the form on each render, and edits leave through `onChange`
 * to come back with the next form.
 */
import { t } from '../../../texts/translator'
import { money, numberWithCommas } from '../amounts'
import { FiguresFrame } from '../claim/FiguresFrame'
import { FormValueRow } from '../claim/FormValueRow'
import { MaskedAmountInput } from '../claim/MaskedAmountInput'
import type { ExpensePolicy } from '../ExpensePolicy'
import { allowanceTotal } from './allowanceClaim'
import type { AllowanceForm } from './AllowanceForm'
import { rateIn } from './allowanceRate'
import { claimedDuration, isPerNight, possibleDuration } from './allowanceStay'
import { DurationStepper } from './DurationStepper'

interface Props {
  policy: ExpensePolicy
  form: AllowanceForm
  /**
   * Takes only what has changed: the stepper sends `duration`, the amount field `amount`.
   */
  onChange: (update: Partial<AllowanceForm>) => void
}

/** How many days or nights are claimed, and what they come to. */
export function AllowanceFigures({ policy, form, onChange }: Props) {
  // `amount` is what the claimant enters. It is shown only under `shadow_limit`, where the total
  // above it is labelled as a limit and not as the sum to be claimed.
  const { currency, amount } = form
  const unit = isPerNight(policy) ? 'night' : 'day'
  // The singular unit follows the rate, as in "50/night" for a rate of 50. The currency code is
  // put before it further down, and is left out together with its space while no currency is
  // chosen.
  const rate = `${numberWithCommas(rateIn(policy, currency))}/${t(`common.${unit}.one`)}`
  return (
    <FiguresFrame>
      <FormValueRow
        title={t('expense.expense_form_labels.duration_type', { type: t(`common.${unit}.other`) })}
        rightElement={
          <DurationStepper
            duration={claimedDuration(policy, form)}
            max={possibleDuration(policy, form)}
            onChange={(duration) => onChange({ duration })}
          />
        }
      />
      <FormValueRow
        title={t('expense.expense_form_labels.day_rates')}
        value={[currency?.code, rate].filter(Boolean).join(' ')}
      />
      <FormValueRow
        title={t(`expense.expense_form_labels.${policy.shadow_limit ? 'total_limit' : 'total_claimable'}`)}
        value={money(currency, allowanceTotal(policy, form))}
      />
      {policy.shadow_limit ? (
        <MaskedAmountInput
          title={t('expense.expense_form_labels.amount')}
          currency={currency?.code}
          inputValue={amount}
          onChangeText={(spent) => onChange({ amount: spent })}
        />
      ) : null}
    </FiguresFrame>
  )
}
