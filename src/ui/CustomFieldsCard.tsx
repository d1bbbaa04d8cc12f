import { type CustomField, customFieldText } from './customFields'
import { DetailsCard } from './DetailsCard'
import { StoredAttachments } from './StoredAttachments'
import { TitleValueRow } from './TitleValueRow'

/** The extra fields of a section with what the user has filled in, as lines of a card. */
export const CustomFieldRows = ({ customFields }: { customFields: CustomField[] }) =>
  customFields.map(({ id, name, value, select_options, attachments }) => (
    <TitleValueRow key={id} title={name} value={customFieldText({ value, select_options })}>
      {attachments?.length ? <StoredAttachments attachments={attachments} /> : null}
    </TitleValueRow>
  ))

interface Props {
  customFields: CustomField[]
  onEdit: false | (() => void)
}

/** The same in a card of their own, with "Edit". */
export const CustomFieldsCard = ({ customFields, onEdit }: Props) =>
  customFields.length > 0 ? (
    <DetailsCard onEdit={onEdit || undefined} editLabel={customFields.map(({ name }) => name).join(', ')}>
      <CustomFieldRows customFields={customFields} />
    </DetailsCard>
  ) : null
