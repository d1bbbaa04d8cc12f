/*
 * Shows RecordForm with the previous income description and passes its props on.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { previousIncomeForm } from './previousIncome'

export default function PrevEmploymentIncomeEdit(props: RecordProps) {
  return <RecordForm kind={previousIncomeForm} {...props} />
}
