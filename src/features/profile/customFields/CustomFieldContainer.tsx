/*
 * Shows the extra fields of a section for editing, loading them afresh through the given read or,
 * without one, using those it was handed.
 */
import { record, text, type ValueOf } from '../../../api/readers'
import { atHand, bodyAs } from '../../../api/reply'
import { customFields } from '../../../ui/customFields'
import type { FormKind } from '../form/FormKind'
import { CustomFieldsScreen } from './CustomFieldsScreen'

/**
 * Serves twice: its type shapes the props, and the reader itself picks the fields out of a fresh
 * reply.
 */
export const reads = record({ custom_fields: customFields, headerText: text })

interface Props extends ValueOf<typeof reads> {
  /** Reads the section to which they belong. */
  read?: FormKind['calls']['read']
}

/** Changes the extra fields of one section. */
export default function CustomFieldContainer({ custom_fields, headerText, read }: Props) {
  return (
    <CustomFieldsScreen
      headerText={headerText}
      known={custom_fields}
      load={async (call) =>
        read ? read(call).then(bodyAs((body) => reads(body).custom_fields)) : atHand(custom_fields)
      }
    />
  )
}
