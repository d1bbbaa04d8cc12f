/*
 * Shows the distance, parking and toll as inputs, together with the rates and the sums that follow
 * from them. It keeps no state: the form and the journey come from the parent, typed values go
 * back through onChange, and the sums are worked out at each rendering. Parking and toll appear
 * under the same conditions by which mileageAmounts counts them, so no hidden amount is part of
 * the grand total.
 */
import { StyleSheet } from 'react-native'

import { t } from '../../../texts/translator'
import { appStyle } from '../../../ui/appStyle'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { money } from '../amounts'
import { FiguresFrame } from '../claim/FiguresFrame'
import { FormValueRow } from '../claim/FormValueRow'
import { MaskedAmountInput } from '../claim/MaskedAmountInput'
import { MileageRates } from '../earlier/MileageRates'
import type { ExpensePolicy } from '../ExpensePolicy'
import { rulesOf } from '../generations'
import { MileageBreakdown } from './MileageBreakdown'
import { mileageAmounts } from './mileageClaim'
import type { MileageForm } from './MileageForm'
import { type Journey, priceJourney } from './mileageRates'

interface Props {
  policy: ExpensePolicy
  form: MileageForm
  /**
   * Has to belong to the same form: the sub-total is priced from the journey, but parking and toll
   * are taken from the form.
   */
  journey: Journey
  /**
   * Gets only the field that was changed; the owner merges it into the form.
   */
  onChange: (update: Partial<MileageForm>) => void
}

/** The distance and what was paid on the way, with the sums that follow. */
export function MileageFigures({ policy, form, journey, onChange }: Props) {
  const { distance, currency, parking_amount, toll_amount } = form
  // Both sums are undefined while a driven distance has no price. Otherwise a sub-total of 130.20
  // with a toll of 2.50 gives 132.70.
  const { sub_total, total_amount } = mileageAmounts(policy, form, priceJourney(journey))
  return (
    <FiguresFrame>
      {rulesOf(policy).listsRates ? (
        <MileageRates journey={journey} />
      ) : (
        <AppText textStyle={appStyle.formDefaultHeading}>{t('expense.expense_form_labels.mileage_rates')}</AppText>
      )}
      <MaskedAmountInput
        distance
        title={t('expense.expense_form_labels.total_distance_km')}
        inputValue={distance}
        onChangeText={(kilometres) => onChange({ distance: kilometres })}
      />
      <MileageBreakdown journey={journey} />
      <FormValueRow title={t('expense.expense_form_labels.sub_total')} value={money(currency, sub_total)} />
      {policy.include_parking ? (
        <MaskedAmountInput
          title={t('expense.expense_form_labels.parking')}
          currency={currency?.code}
          inputValue={parking_amount}
          onChangeText={(amount) => onChange({ parking_amount: amount })}
        />
      ) : null}
      {policy.include_toll ? (
        <MaskedAmountInput
          title={t('expense.expense_form_labels.toll')}
          currency={currency?.code}
          inputValue={toll_amount}
          onChangeText={(amount) => onChange({ toll_amount: amount })}
        />
      ) : null}
      <FormValueRow
        title={t('expense.expense_form_labels.grand_total')}
        value={money(currency, total_amount)}
        valueStyle={styles.total}
      />
    </FiguresFrame>
  )
}

const styles = StyleSheet.create({
  total: { color: colors.velmoraLinkBlue },
})
