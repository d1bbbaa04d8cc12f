import { useState } from 'react'

import { expensesActionExecute } from '../../../actions/expenses'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useWaiting } from '../../../api/useWaiting'
import { managerQuery } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import type { ClaimFormProps } from '../claim/ClaimForm'
import { vehicleOf } from './mileageClaim'
import type { MileageForm } from './MileageForm'
import { type Journey, type MileagePrice, priceJourney } from './mileageRates'
import { type MileageRate, mileageVehicle } from './MileageVehicle'

/** Prices mileage claims by the rates of their policy and by older ones, for which the server is asked. */
export function useMileageRates({ expense_policy_detail: policy, expense_request_type }: ClaimFormProps<MileageForm>) {
  const { busy, call } = useCall()
  const { waitFor } = useWaiting()
  const [olderRates, setOlderRates] = useState<MileageRate[]>([])
  const tell = useAfterClosing((fault: string) => void notify(t('common.error'), fault))

  function journeyOf(form: MileageForm, rates = olderRates): Journey {
    const vehicle = vehicleOf(policy, form)
    return {
      distance: Number(form.distance),
      date_from: form.date_from,
      currency: form.currency,
      vehicle: vehicle && { ...vehicle, details: [...vehicle.details, ...rates] },
      is_dynamic_mileage: policy.is_dynamic_mileage,
    }
  }

  /** The price, or the text for the user that says why there is none. */
  async function search(form: MileageForm): Promise<MileagePrice | string> {
    const price = priceJourney(journeyOf(form))
    const noRate = t('expense.expense_form_errors.multicurrency_error')
    if (price || !policy.is_dynamic_mileage) return price ?? noRate

    const policyId = encodeURIComponent(policy.company_expense_policy_id)
    const manager = managerQuery(expense_request_type.manager_details)
    const reply = await call(expensesActionExecute, 'get_mileage_rate', {
      queryString: `company_expense_policy_id=${policyId}&start_date=${form.date_from}${manager}`,
    }).then(as(list(mileageVehicle)))
    if (!reply.ok) return reply.message
    const found = reply.data.flatMap(({ id, details }) =>
      details.map((rate) => ({ ...rate, expense_value_dynamic_mileage_id: id })),
    )
    const rates = [...olderRates, ...found]
    setOlderRates(rates)
    return priceJourney(journeyOf(form, rates)) ?? noRate
  }

  return {
    busy,
    journeyOf,

    /** Nothing where there is none, of which the user is told, nor when the user has gone on in the meantime. */
    async findPrice(form: MileageForm): Promise<MileagePrice | undefined> {
      const found = await waitFor(search(form))
      if (typeof found !== 'string') return found
      tell(found)
    },
  }
}
