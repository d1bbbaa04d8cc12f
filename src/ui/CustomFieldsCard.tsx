import { type CustomField, customFieldText } from './customFields'
import { DetailsCard } from './DetailsCard'
import { storedAttachments } from './StoredAttachment'
import { StoredAttachments } from './StoredAttachments'
import { TitleValueRow } from './TitleValueRow'

/** The extra fields of a section with what the user has filled in, as lines of a card. */
export const CustomFieldRows = ({ customFields }: { customFields: CustomField[] }) =>
  customFields.map((field) => {
    const attachments = storedAttachments(field.attachments)
    return (
      <TitleValueRow key={field.id} title={field.name} value={customFieldText(field)}>
        {attachments.length > 0 ? <StoredAttachments attachments={attachments} /> : null}
      </TitleValueRow>
    )
  })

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
