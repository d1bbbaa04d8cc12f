/*
 * Gives RecordForm the personal details' description and no record.
 */
import { RecordForm } from '../form/RecordForm'
import { personalInfoForm } from './personalInfo'

export default function ProfileDetailsEditContainer() {
  return <RecordForm kind={personalInfoForm} />
}
