/*
 * Draws a heading with an attach button and, where there is a picture, a tile that opens it in a
 * viewer. The picture belongs to the owner: adding and removing go out through callbacks, and show
 * here only when `source` changes. Just the open or closed state of the viewer is kept here.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { appStyle } from './appStyle'
import { AppText } from './AppText'
import { AttachmentTile } from './AttachmentTile'
import { colors } from './colors'
import { Icons } from './Icons'
import { ImageViewerModal } from './ImageViewerModal'
import { Touchable } from './Touchable'

interface Props {
  heading: string
  /** Where the picture lies, if there is one. */
  source?: string
  name?: string
  /**
   * Comes from the attach button, which stays while a picture is there, so the owner decides what
   * another one does.
   */
  onPress: () => void
  onRemove: () => void
}

/** A field of a form that holds one picture. */
export function SingleAttachmentField({ heading, source, name = t('common.attachment'), onPress, onRemove }: Props) {
  // A flag instead of an address: the viewer follows the current `source`, and gets undefined when
  // the picture goes.
  const [isViewed, setIsViewed] = useState(false)
  return (
    <View>
      <View style={styles.line}>
        <AppText textStyle={[appStyle.formDefaultHeading, styles.heading]}>{heading}</AppText>
        <Touchable
          role="button"
          aria-label={t('profile.family_card.upload_attachment')}
          onPress={onPress}
          style={styles.button}
        >
          <Icons name="attachment" size={20} color={colors.velmoraCyanBlue} />
        </Touchable>
      </View>
      {source ? (
        <AttachmentTile name={name} pictureUri={source} onPress={() => setIsViewed(true)} onRemove={onRemove} />
      ) : null}
      <ImageViewerModal uri={isViewed ? source : undefined} onClose={() => setIsViewed(false)} />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1 },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.velmoraLighterGrey,
  },
})
