import { record, text, type ValueOf } from '../../../api/readers'
import { atHand } from '../../../api/reply'
import { customFields } from '../../../ui/customFields'
import { CustomFieldsScreen } from './CustomFieldsScreen'

export const reads = record({ custom_fields: customFields, headerText: text })

/** Changes the extra fields of one section. */
export default function CustomFieldContainer({ custom_fields, headerText }: ValueOf<typeof reads>) {
  return <CustomFieldsScreen headerText={headerText} load={async () => atHand(custom_fields)} />
}
