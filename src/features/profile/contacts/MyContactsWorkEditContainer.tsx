/*
 * Shows RecordForm with the work contact description and passes its props on.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { workContactForm } from './workContact'

export default function MyContactsWorkEditContainer(props: RecordProps) {
  return <RecordForm kind={workContactForm} {...props} />
}
