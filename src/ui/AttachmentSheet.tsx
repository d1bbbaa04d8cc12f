import { useEffect, useRef } from 'react'

import { bugsnagNotify } from '../platform/crashReports'
import { useScene } from '../platform/navigation'
import { t } from '../texts/translator'
import type { PickedAttachment } from './attachments'
import { notify } from './dialogs'
import { giveLateFile } from './lateFile'
import { OptionSheet } from './OptionSheet'
import { announceAdded, type AttachmentSource, pickAttachment } from './pickAttachment'

export type AttachmentChoice = AttachmentSource | 'cancel'

interface Props {
  visible: boolean
  title: string
  onDismiss: () => void
  attachments: PickedAttachment[]
  /** Without it the server takes any number of any size. */
  max?: number
  /** Takes a state setter: the files that are held may have changed while the user was picking. */
  onChange: (change: (held: PickedAttachment[]) => PickedAttachment[]) => void
  /** Keeps the screen busy while a file is on its way: a phone may take long, and nothing must be sent without it. */
  track: <Result>(work: Promise<Result>) => Promise<Result>
  /** Hears what the user chose in the sheet. */
  onChoose?: (choice: AttachmentChoice) => void
}

/** Asks where an attachment comes from, and adds it to those that are held. */
export function AttachmentSheet({ attachments, max, onChange, track, onChoose, ...sheet }: Props) {
  const { key } = useScene()
  // Others may have been added while the user was picking this one.
  const heldNow = useRef(attachments.length)
  useEffect(() => {
    heldNow.current = attachments.length
  })

  /** Resolves with the reason why nothing was added, if the user has to know one. */
  async function pick(choice: AttachmentSource): Promise<string | undefined> {
    const attachment = await pickAttachment(choice, max !== undefined)
    if (!attachment || typeof attachment === 'string') return attachment
    if (max !== undefined && heldNow.current >= max) return t('common.attachment_limit', { max })
    onChange((held) => [...held, attachment].slice(0, max))
    announceAdded(attachment)
    await giveLateFile(key, attachment)
  }

  async function add(choice: AttachmentChoice) {
    onChoose?.(choice)
    if (choice === 'cancel') return
    const refusal = await track(pick(choice)).catch((error) => {
      bugsnagNotify(error)
      return t('common.file_not_found')
    })
    if (refusal) await notify('', refusal)
  }

  return (
    <OptionSheet
      {...sheet}
      options={[
        { label: t('common.take_photo'), value: 'camera', iconName: 'camera' },
        { label: t('common.choose_from_library'), value: 'library', iconName: 'icon-sales-kit-photo' },
        { label: t('common.select_files'), value: 'files', iconName: 'icon-sales-kit-folder' },
        { label: t('common.cancel'), value: 'cancel', iconName: 'cancel', isCancel: true },
      ]}
      onPick={(choice: AttachmentChoice) => void add(choice)}
    />
  )
}
