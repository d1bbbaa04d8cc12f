import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from './AppText'
import { extensionOf } from './attachments'
import { colors } from './colors'
import { Icons } from './Icons'

interface Props {
  name: string
  /** Where the picture lies; a document shows a glyph and its name. */
  pictureUri?: string
  onPictureError?: () => void
  /** While it is being fetched. */
  busy?: boolean
  onPress: () => void
  onRemove?: () => void
}

const SPREADSHEETS = ['xls', 'xlsx']

export function AttachmentTile({ name, pictureUri, onPictureError, busy, onPress, onRemove }: Props) {
  const isSpreadsheet = SPREADSHEETS.includes(extensionOf(name))
  return (
    <View style={styles.place}>
      <Pressable role="button" aria-label={name} disabled={busy} onPress={onPress} style={styles.tile}>
        {pictureUri ? (
          <Image source={{ uri: pictureUri }} onError={onPictureError} style={styles.picture} alt="" />
        ) : (
          <>
            {busy ? (
              <ActivityIndicator color={colors.velmoraFontBlue} />
            ) : (
              <Icons
                name={isSpreadsheet ? 'icon-file-chart-line' : 'icon-sales-kit-pdf'}
                size={32}
                color={isSpreadsheet ? colors.velmoraTagFontGreen : colors.velmoraFontBlue}
              />
            )}
            <AppText numberOfLines={2} textStyle={styles.name}>
              {name}
            </AppText>
          </>
        )}
      </Pressable>
      {onRemove ? (
        <Pressable
          role="button"
          aria-label={t('accessibility.remove', { name })}
          onPress={onRemove}
          style={styles.remove}
        >
          <View style={styles.badge}>
            <Icons name="cancel" size={10} color={colors.velmoraWhite} />
          </View>
        </Pressable>
      ) : null}
    </View>
  )
}

export const TILE = 100
/** The badge lies across the tile's corner; what surrounds both keeps it within reach. */
const OVERHANG = 10

const styles = StyleSheet.create({
  place: { width: TILE + OVERHANG, paddingTop: OVERHANG, paddingRight: OVERHANG },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 6,
    borderWidth: 1,
    borderColor: colors.velmoraBorderGrey,
    borderRadius: 6,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill },
  name: { fontSize: 11, textAlign: 'center' },
  remove: { position: 'absolute', top: 0, right: 0, width: 44, height: 44, alignItems: 'flex-end' },
  badge: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: colors.velmoraFontRed,
  },
})
