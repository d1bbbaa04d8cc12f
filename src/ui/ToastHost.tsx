/*
 * Shows one message at a time near the foot of the screen. `hostToasts` delivers messages into the
 * state; each one is announced and starts a timer that takes it away again. A newer message
 * replaces the one that shows, without a queue.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { announce } from '../platform/announce'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { CLOSING_TIME } from './dialogs'
import { Icons } from './Icons'
import { hostToasts } from './toast'
import { Touchable } from './Touchable'

/**
 * In milliseconds, from the moment the message appears.
 */
const SHOWN_FOR = 4000

/**
 * Closing by hand is delayed, so a new message may arrive in between. The delayed step compares
 * objects and removes only the message that was tapped.
 */
export function ToastHost() {
  /** An object, so that the same words count anew when they come again. */
  const [shown, setShown] = useState<{ message: string }>()

  // Registers once; what `hostToasts` returns becomes the clean-up when the host goes.
  useEffect(() => hostToasts((message) => setShown({ message })), [])

  useEffect(() => {
    if (!shown) return
    announce(shown.message)
    const timer = setTimeout(() => setShown(undefined), SHOWN_FOR)
    // Runs before the next message's effect, too: one that comes after 3 seconds stays its full 4
    // instead of vanishing with the first one's timer.
    return () => clearTimeout(timer)
  }, [shown])

  /** Stays for the second of two quick taps, which would hit what lies below. */
  const close = () => setTimeout(() => setShown((now) => (now === shown ? undefined : now)), CLOSING_TIME)

  return (
    <View style={styles.place}>
      {shown ? (
        <View style={styles.card}>
          <Icons name="check-circle" size={20} color={colors.velmoraTavloGreen} />
          <AppText numberOfLines={2} textStyle={styles.message}>
            {shown.message}
          </AppText>
          <Touchable role="button" aria-label={t('common.close')} onPress={close} style={styles.close}>
            <Icons name="cancel" size={14} color={colors.velmoraTagFontGrey} />
          </Touchable>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 70, width: '85%', alignSelf: 'center' },
  card: {
    minHeight: 50,
    paddingLeft: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 8,
    backgroundColor: colors.velmoraWhite,
    boxShadow: '0 2px 8px rgba(43, 43, 43, 0.3)',
  },
  message: { flex: 1, fontSize: 14, fontWeight: '600', color: colors.velmoraTagFontGrey },
  close: { width: 44, height: 50, alignItems: 'center', justifyContent: 'center' },
})
