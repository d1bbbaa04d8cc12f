/*
 * Lays out a dialog from plain data: title, message and children share a scrolling area, and the
 * buttons stand in a row below it, outside the scrolling. A press only calls that button's
 * onPress; the card goes when the caller passes visible as false. ConfirmModal and CustomModal
 * supply the button lists, with the declining button first.
 */
import { type ReactNode, useId } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import { SceneModal } from './SceneModal'
import { Touchable } from './Touchable'

interface DialogButton {
  /**
   * Serves as the React key too, so the buttons of one dialog need different texts.
   */
  text: string
  onPress: () => void
  /** Filled in blue: the button that goes on. */
  primary?: boolean
  disabled?: boolean
}

interface Props {
  visible: boolean
  title?: string
  /** What it says besides, before the user chooses or types anything. */
  message?: ReactNode
  buttons: DialogButton[]
  children?: ReactNode
}

/** A white card over the dimmed screen. Only its buttons close it. */
export function DialogCard({ visible, title, message, buttons, children }: Props) {
  // Ties the modal's spoken name to the view around title and message. The children stay outside
  // that view, so a form or picker isn't read out as part of the name.
  const heading = useId()
  return (
    <SceneModal transparent animationType="fade" aria-labelledby={heading} visible={visible}>
      <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
        <View style={styles.card}>
          {/* A text that grows as it is typed never pushes the buttons below the keyboard, which an iPhone can't put away. */}
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
            <View id={heading}>
              {title ? <AppText textStyle={styles.title}>{title}</AppText> : null}
              {message}
            </View>
            {children}
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <Touchable
                key={button.text}
                role="button"
                disabled={button.disabled}
                onPress={button.onPress}
                style={[styles.button, button.primary && styles.primary, button.disabled && styles.disabled]}
              >
                <AppText textStyle={[styles.buttonText, button.primary && styles.primaryText]}>{button.text}</AppText>
              </Touchable>
            ))}
          </View>
        </View>
      </KeyboardAvoidingView>
    </SceneModal>
  )
}

/**
 * The card takes 80% of the width up to 360: a window 400 wide gives 320, and from 450 on it stays
 * 360. With flexGrow 0 the scrolling area is no taller than its content, so a short question makes
 * a small card.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: {
    width: '80%',
    maxWidth: 360,
    maxHeight: '90%',
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.velmoraWhite,
  },
  content: { flexGrow: 0 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center', color: colors.velmoraTextGrey },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: {
    flex: 1,
    minHeight: 50,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.velmoraBorderDarkGrey,
    borderRadius: 10,
  },
  primary: { borderColor: colors.velmoraCyanBlue, backgroundColor: colors.velmoraCyanBlue },
  disabled: { opacity: 0.5 },
  buttonText: { textAlign: 'center' },
  primaryText: { fontWeight: '600', color: colors.velmoraWhite },
})
