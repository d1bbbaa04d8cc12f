import { useState } from 'react'

import { expensesActionExecute } from '../../../actions/expenses'
import { isSame } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { managerQuery } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import type { ClaimFormProps } from '../claim/ClaimForm'
import { vehicleOf } from './mileageClaim'
import type { MileageForm } from './MileageForm'
import { type Journey, type MileagePrice, priceJourney } from './mileageRates'
import { type MileageVehicle, mileageVehicle } from './MileageVehicle'

/** The price, or the text for the user that says why there is none. */
type FoundPrice = { price: MileagePrice; fault?: undefined } | { price?: undefined; fault: string }

export type MileageRates = ReturnType<typeof useMileageRates>

/** Prices mileage claims by the rates of their policy and by older ones, for which the server is asked. */
export function useMileageRates({ expense_policy_detail: policy, expense_request_type }: ClaimFormProps<MileageForm>) {
  const { busy, call } = useCall()
  const [olderRates, setOlderRates] = useState<MileageVehicle[]>([])

  function journeyOf(form: MileageForm, older = olderRates): Journey {
    const vehicle = vehicleOf(policy, form)
    const olderOnes = older.filter(({ id }) => isSame(id, vehicle?.id)).flatMap(({ details }) => details)
    return {
      distance: Number(form.distance),
      date_from: form.date_from,
      currency: form.currency,
      vehicle: vehicle && { ...vehicle, details: [...vehicle.details, ...olderOnes] },
      is_dynamic_mileage: policy.is_dynamic_mileage,
    }
  }

  async function findPrice(form: MileageForm): Promise<FoundPrice> {
    const price = priceJourney(journeyOf(form))
    if (price) return { price }
    const noRate = { fault: t('expense.expense_form_errors.multicurrency_error') }
    if (!policy.is_dynamic_mileage) return noRate

    const policyId = encodeURIComponent(policy.company_expense_policy_id)
    const manager = managerQuery(expense_request_type.manager_details)
    const reply = await call(expensesActionExecute, 'get_mileage_rate', {
      queryString: `company_expense_policy_id=${policyId}&start_date=${form.date_from}${manager}`,
    }).then(as(list(mileageVehicle)))
    if (!reply.ok) return { fault: reply.message }
    const older = [...olderRates, ...reply.data]
    setOlderRates(older)
    const newPrice = priceJourney(journeyOf(form, older))
    return newPrice ? { price: newPrice } : noRate
  }

  return { busy, journeyOf, findPrice }
}
