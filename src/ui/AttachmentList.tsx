import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from './AppText'
import type { PickedAttachment } from './attachments'
import { AttachmentTile, TILE } from './AttachmentTile'
import { colors } from './colors'
import { notify } from './dialogs'
import { Icons } from './Icons'
import { ImageViewerModal } from './ImageViewerModal'
import { previewLocalDocument } from './openDocument'
import { OptionSheet } from './OptionSheet'
import { type AttachmentSource, pickAttachment } from './pickAttachment'
import { Touchable } from './Touchable'

export type AttachmentChoice = AttachmentSource | 'cancel'

interface Props {
  heading?: string
  /** Heads the sheet that asks where the attachment comes from. */
  sheetTitle: string
  /** What the attachments belong to, where a form has several lists. */
  owner?: string
  attachments: PickedAttachment[]
  max: number
  /** Takes a state setter: the files that are held may have changed while the user was picking. */
  onChange: (change: (held: PickedAttachment[]) => PickedAttachment[]) => void
  /** Keeps the screen busy while a file is on its way: a phone may take long, and nothing must be sent without it. */
  track: <Result>(work: Promise<Result>) => Promise<Result>
  /** Hears what the user chose in the sheet. */
  onChoose?: (choice: AttachmentChoice) => void
}

/** Lets the user attach pictures and files to a form, look at them, and take them back. */
export function AttachmentList({ heading, sheetTitle, owner, attachments, max, onChange, track, onChoose }: Props) {
  const [isChoosing, setIsChoosing] = useState(false)
  const [viewed, setViewed] = useState<string>()
  // Others may have been added while the user was picking this one.
  const heldNow = useRef(attachments.length)
  useEffect(() => {
    heldNow.current = attachments.length
  })

  /** Resolves with the reason why nothing was added, if the user has to know one. */
  async function pick(choice: AttachmentSource): Promise<string | undefined> {
    const attachment = await pickAttachment(choice)
    if (!attachment || typeof attachment === 'string') return attachment
    if (heldNow.current >= max) return t('common.attachment_limit', { max })
    onChange((held) => [...held, attachment].slice(0, max))
  }

  async function add(choice: AttachmentChoice) {
    onChoose?.(choice)
    if (choice === 'cancel') return
    const refusal = await track(pick(choice)).catch(() => t('common.please_retry'))
    if (refusal) await notify('', refusal)
  }

  return (
    <View>
      {heading ? <AppText textStyle={styles.heading}>{heading}</AppText> : null}
      <View style={styles.tiles}>
        {attachments.length < max ? (
          <Touchable
            role="button"
            aria-label={[sheetTitle, owner].filter(Boolean).join(', ')}
            onPress={() => setIsChoosing(true)}
            style={styles.add}
          >
            <Icons name="download" size={16} color={colors.velmoraFontBlue} />
            <AppText textStyle={styles.hint}>.JPG .PNG .PDF .EML .MSG .XLS</AppText>
            <AppText textStyle={styles.hint}>Size limit: 15MB</AppText>
          </Touchable>
        ) : null}
        {attachments.map((attachment, index) => (
          <PickedTile
            key={`${index} ${attachment.uri}`}
            attachment={attachment}
            onView={setViewed}
            onRemove={() => onChange((held) => held.filter((_, position) => position !== index))}
          />
        ))}
      </View>
      <OptionSheet
        visible={isChoosing}
        title={sheetTitle}
        options={[
          { label: t('common.take_photo'), value: 'camera', iconName: 'camera' },
          { label: t('common.choose_from_library'), value: 'library', iconName: 'icon-sales-kit-photo' },
          { label: t('common.select_files'), value: 'files', iconName: 'icon-sales-kit-folder' },
          { label: t('common.cancel'), value: 'cancel', iconName: 'cancel' },
        ]}
        onPick={(choice: AttachmentChoice) => void add(choice)}
        onDismiss={() => setIsChoosing(false)}
      />
      <ImageViewerModal uri={viewed} onClose={() => setViewed(undefined)} />
    </View>
  )
}

interface PickedTileProps {
  attachment: PickedAttachment
  onView: (uri: string) => void
  onRemove: () => void
}

function PickedTile({ attachment, onView, onRemove }: PickedTileProps) {
  // A draft outlives the file that was picked, but it holds the content.
  const [isFileGone, setIsFileGone] = useState(false)
  const { name, file_type, content, uri } = attachment
  if (file_type === 'attachment')
    return <AttachmentTile name={name} onPress={() => void previewLocalDocument(attachment)} onRemove={onRemove} />

  const pictureUri = isFileGone ? `data:${file_type};base64,${content}` : uri
  return (
    <AttachmentTile
      name={name}
      pictureUri={pictureUri}
      onPictureError={() => setIsFileGone(true)}
      onPress={() => onView(pictureUri)}
      onRemove={onRemove}
    />
  )
}

const styles = StyleSheet.create({
  heading: { fontSize: 14, fontWeight: '600', color: colors.velmoraTextGrey },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  add: {
    width: TILE,
    height: TILE,
    marginTop: 10,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.velmoraFontBlue,
    borderRadius: 6,
  },
  hint: { fontSize: 10, textAlign: 'center', color: colors.velmoraTagFontGrey },
})
