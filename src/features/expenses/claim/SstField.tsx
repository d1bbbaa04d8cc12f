import { t } from '../../../texts/translator'
import { TickBox } from '../../../ui/TickBox'
import { hasSst } from '../Currency'
import { rulesOf } from '../generations'
import type { Claim } from './useClaimForm'

/** Says whether the amount includes the sales and service tax. */
export const SstField = ({ claim: { form, change, policy } }: { claim: Claim }) =>
  hasSst(form.currency) && rulesOf(policy).asksForSst ? (
    <TickBox
      label={t('expense.expense_form_labels.is_sst')}
      checked={Boolean(form.is_sst)}
      onChange={(is_sst) => change({ is_sst })}
    />
  ) : null
