/*
 * Draws a card with the signed-in user's name and address from the auth state, and a button that
 * leads to the QR code. The photo comes from the parent; at a press it travels on with the two
 * texts as scene params, so the opened scene gets the values that the card shows.
 */
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { IconButton } from '../../../ui/IconButton'

/** Who is signed in, and the way to the user's QR code. */
export function ProfileNameCard({ profilePhoto }: { profilePhoto: string }) {
  const { name: nameText, username: emailText } = useAppSelector((state) => state.authReducer)

  return (
    <View style={styles.card}>
      <AppText numberOfLines={2} textStyle={styles.name}>
        {nameText}
      </AppText>
      <AppText numberOfLines={1} textStyle={styles.email}>
        {emailText}
      </AppText>
      <IconButton
        buttonText={t('profile.show_qr_code')}
        leftIconName="icon-qr-code-line"
        customStyle={styles.button}
        onPress={() => {
          firebaseLogEvent('click_qr')
          open('YourQRCodeContainer', { nameText, emailText, profilePhoto })
        }}
      />
    </View>
  )
}

/**
 * The negative top margin draws the card 44 points up, over what is laid out above it. maxWidth
 * wins over width: in a parent 320 wide the card is 294.4 wide, not 330.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: 4,
    width: 330,
    maxWidth: '92%',
    marginTop: -44,
    marginBottom: 8,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.velmoraWhite,
    boxShadow: '0 1px 6px rgba(43, 43, 43, 0.16)',
  },
  name: { fontWeight: '700', textAlign: 'center' },
  email: { fontSize: 14, color: colors.velmoraTagFontGrey },
  button: { width: '80%', minHeight: 44, marginTop: 6, gap: 10, backgroundColor: colors.velmoraCyanBlue },
})
