/*
 * Shows a camera badge that opens a sheet of sources and passes the chosen one to `onChoose`.
 * Getting the picture is left to the caller; the only state here is whether the sheet is open.
 * `cancel` is an option of the sheet but no `PhotoSource`, so `onPick` holds it back.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { colors } from '../../../ui/colors'
import { Icons } from '../../../ui/Icons'
import { type Option, OptionSheet } from '../../../ui/OptionSheet'
import { Touchable } from '../../../ui/Touchable'
import type { PhotoSource } from './useProfilePhoto'

/** Asks where the new photo comes from. */
export function ChangePhotoButton({ onChoose }: { onChoose: (source: PhotoSource) => void }) {
  // Only `onDismiss` sets this back to false; `onPick` leaves the sheet's state alone.
  const [isChoosing, setIsChoosing] = useState(false)
  const options: Option<PhotoSource | 'cancel'>[] = [
    { label: t('common.take_photo'), value: 'camera', iconName: 'camera' },
    { label: t('common.choose_from_library'), value: 'library', iconName: 'icon-sales-kit-photo' },
    { label: t('common.cancel'), value: 'cancel', iconName: 'cancel', isCancel: true },
  ]
  return (
    <>
      <Touchable
        role="button"
        aria-label={t('profile.change_profile_pic')}
        onPress={() => setIsChoosing(true)}
        style={styles.button}
      >
        <View style={styles.badge}>
          <Icons name="camera" size={12} color={colors.velmoraWhite} />
        </View>
      </Touchable>
      <OptionSheet
        visible={isChoosing}
        title={t('profile.change_profile_pic')}
        options={options}
        onPick={(source) => source !== 'cancel' && onChoose(source)}
        onDismiss={() => setIsChoosing(false)}
      />
    </>
  )
}

/**
 * The badge of 24 sits centred in the button of 48, with 12 around it to touch. The offsets count
 * from the button's edge: with `bottom` at -12 the badge ends level with the parent's lower edge,
 * and with `right` at -22 it reaches 10 past the right one.
 */
const styles = StyleSheet.create({
  // Larger than what is seen, so that a finger finds it.
  button: {
    position: 'absolute',
    right: -22,
    bottom: -12,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.velmoraCyanBlue,
  },
})
