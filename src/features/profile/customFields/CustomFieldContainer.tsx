import { atHand } from '../../../api/useCall'
import type { CustomField } from '../../../ui/customFields'
import { CustomFieldsScreen } from './CustomFieldsScreen'

interface Props {
  custom_fields?: CustomField[]
  headerText?: string
}

/** Changes the extra fields of one section. */
export default function CustomFieldContainer({ custom_fields = [], headerText = '' }: Props) {
  return <CustomFieldsScreen headerText={headerText} load={async () => atHand(custom_fields)} />
}
