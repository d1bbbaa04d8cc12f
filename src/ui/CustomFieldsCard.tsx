import type { Id } from '../api/byValue'
import { DetailsCard } from './DetailsCard'
import { type StoredAttachment, StoredAttachments } from './StoredAttachments'
import { TitleValueRow } from './TitleValueRow'

interface Props {
  /** The section's extra fields, which the company has named. */
  customFields?: {
    id: Id
    name: string
    value?: string | number | null
    attachments?: StoredAttachment[] | null
  }[]
  onEdit: () => void
}

export function CustomFieldsCard({ customFields, onEdit }: Props) {
  if (!customFields?.length) return null
  return (
    <DetailsCard onEdit={onEdit}>
      {customFields.map(({ id, name, value, attachments }) => (
        <TitleValueRow key={id} title={name} value={value}>
          {attachments?.length ? <StoredAttachments attachments={attachments} /> : null}
        </TitleValueRow>
      ))}
    </DetailsCard>
  )
}
