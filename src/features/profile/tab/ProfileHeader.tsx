/*
 * Draws the coloured band with the title, a notice when offline, and below them whatever the
 * caller puts in. The back button appears only with `onBack`, as the profile can also be a tab
 * with nothing to go back to. Title, arrow and notice share one text colour, which comes from the
 * same hook as the background.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { Heading } from '../../../ui/Heading'
import { Icons } from '../../../ui/Icons'
import { Touchable } from '../../../ui/Touchable'
import { useHeaderColors } from '../../../ui/useHeaderColors'

/** The coloured top of the profile, over whose lower edge a card may reach. */
export function ProfileHeader({ onBack, children }: { onBack?: () => void; children: ReactNode }) {
  const { background, text, isOffline } = useHeaderColors()
  return (
    <View style={[styles.band, { backgroundColor: background }]}>
      <Heading level={1} textStyle={[styles.title, { color: text }]}>
        {t('profile.my_profile')}
      </Heading>
      {onBack ? (
        <Touchable role="button" aria-label={t('accessibility.back')} onPress={onBack} style={styles.back}>
          <Icons name="back-arrow" size={20} color={text} />
        </Touchable>
      ) : null}
      {isOffline ? <AppText textStyle={[styles.offline, { color: text }]}>{t('common.noInternet')}</AppText> : null}
      {children}
    </View>
  )
}

/**
 * `back` is out of the flow, so the title stays centred with or without it. The lower padding of
 * `band` keeps colour below the children for a card to overlap.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', gap: 8, paddingBottom: 56 },
  title: { paddingTop: 16, paddingBottom: 4, fontSize: 18, fontWeight: '700' },
  back: { position: 'absolute', left: 0, minWidth: 44, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  offline: { fontSize: 14 },
})
