import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppText } from './AppText'
import type { PickedAttachment } from './attachments'
import { type AttachmentChoice, AttachmentSheet } from './AttachmentSheet'
import { AttachmentTiles, TILE, TILE_MARGIN } from './AttachmentTiles'
import { colors } from './colors'
import { Icons } from './Icons'
import { PickedAttachments } from './PickedAttachments'
import { Touchable } from './Touchable'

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

const ALLOWED = '.JPG .PNG .PDF .EML .MSG .XLS\nSize limit: 15MB'

/** Lets the user attach pictures and files to a form, look at them, and take them back. */
export function AttachmentList({ heading, sheetTitle, owner, attachments, max, onChange, track, onChoose }: Props) {
  const [isChoosing, setIsChoosing] = useState(false)
  return (
    <View>
      {heading ? <AppText textStyle={styles.heading}>{heading}</AppText> : null}
      <AttachmentTiles>
        {attachments.length < max ? (
          <Touchable
            role="button"
            aria-label={[sheetTitle, owner, ALLOWED].filter(Boolean).join(', ')}
            testID={sheetTitle}
            onPress={() => setIsChoosing(true)}
            style={styles.add}
          >
            <Icons name="download" size={16} color={colors.velmoraFontBlue} />
            <AppText textStyle={styles.hint}>{ALLOWED}</AppText>
          </Touchable>
        ) : null}
        <PickedAttachments attachments={attachments} onChange={onChange} />
      </AttachmentTiles>
      <AttachmentSheet
        visible={isChoosing}
        title={sheetTitle}
        onDismiss={() => setIsChoosing(false)}
        {...{ attachments, max, onChange, track, onChoose }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { fontSize: 14, fontWeight: '600', color: colors.velmoraTextGrey },
  add: {
    width: TILE,
    height: TILE,
    marginTop: TILE_MARGIN,
    marginRight: TILE_MARGIN,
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
