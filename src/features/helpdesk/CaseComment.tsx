/*
 * Draws one comment of a case: a line with its author where `isFirst` asks for it, the text as a
 * bubble and the attachments below. The caller decides whose comment it is and whether it opens a
 * run by the same author; the side, the label and the colours all follow from that.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { LinkedText } from '../../ui/LinkedText'
import { type StoredAttachment, storedAttachments } from '../../ui/StoredAttachment'
import { StoredAttachments } from '../../ui/StoredAttachments'
import { Palette } from '../../ui/Theme'
import type { CaseThreadEntry } from './Case'

interface Props {
  entry: CaseThreadEntry
  isOwn: boolean
  /** Somebody else wrote the one before. */
  isFirst: boolean
  onOpenDocument: (attachment: StoredAttachment) => void
}

/** A comment in the thread of a case: the user's own at the right, those of the helpdesk at the left. */
export function CaseComment({ entry, isOwn, isFirst, onOpenDocument }: Props) {
  const { message } = entry
  // The entry's list may hold attachments without an address, so it goes through the same reader
  // as those of the case itself. The length is checked on the result, not on the entry.
  const attachments = storedAttachments(entry.attachments)
  const side = isOwn ? styles.own : styles.other
  // Text and attachments are each left out when empty, so a comment that is just a picture has no
  // empty bubble.
  return (
    <View style={[styles.comment, side]}>
      {isFirst ? <AppText textStyle={styles.author}>{isOwn ? 'You' : t('helpdesk.admin')}</AppText> : null}
      {message ? (
        <LinkedText
          selectable
          text={message}
          textStyle={[styles.bubble, isOwn ? styles.ownBubble : styles.otherBubble]}
          linkStyle={[styles.link, isOwn && styles.ownLink]}
        />
      ) : null}
      {attachments.length > 0 ? (
        <StoredAttachments onlyThumbnails attachments={attachments} onOpenDocument={onOpenDocument} />
      ) : null}
    </View>
  )
}

/**
 * `alignSelf` moves the whole comment to its side, `alignItems` the parts within it. `ownLink`
 * must follow `link` in the array, as the later colour wins: blue would be hard to read on the
 * filled bubble.
 */
const styles = StyleSheet.create({
  comment: { maxWidth: '85%', gap: 4 },
  own: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  other: { alignSelf: 'flex-start', alignItems: 'flex-start' },
  author: { marginTop: 8, fontSize: 12, color: colors.velmoraTextGrey },
  bubble: {
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    fontSize: 14,
  },
  ownBubble: { borderColor: Palette.secondary, color: colors.velmoraWhite, backgroundColor: Palette.secondary },
  otherBubble: { borderColor: colors.velmoraBorderGrey, backgroundColor: colors.velmoraWhite },
  link: { fontFamily: 'Roboto', textDecorationLine: 'underline', color: colors.velmoraLinkBlue },
  ownLink: { color: colors.velmoraWhite },
})
