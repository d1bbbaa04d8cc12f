/*
 * Shows its children in a panel that slides up from the bottom edge within a modal that fades. One
 * animated offset moves the panel: 0 is fully open, and the window's height is out of sight below.
 * Opening, dragging and closing all write to that offset. The X, the backdrop and a flick first
 * slide the panel out and then call onDismiss, whereas the modal's own request to close calls it
 * directly. The owner then turns visible off.
 */
import { type ReactNode, useEffect, useId, useState } from 'react'
import { Animated, PanResponder, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { t } from '../texts/translator'
import { colors } from './colors'
import { Heading } from './Heading'
import { Icons } from './Icons'
import { hasNativeDriver } from './hasNativeDriver'
import { SceneModal } from './SceneModal'
import { Touchable } from './Touchable'
import { height } from './windowSize'

const OPENING = 300
const CLOSING = 250
/** Points a millisecond: a quick flick down closes the sheet, as does dragging it down by a third. */
const FLICK = 0.8
const DRAG = height / 4

interface Props {
  visible: boolean
  onDismiss: () => void
  headerTitle?: string
  children: ReactNode
}

/** Slides up over the dimmed screen; a tap beside it, the X, back or a flick down closes it. */
export function BottomSheetModal(props: Props) {
  // Ties the modal's label to the heading inside it, so the title names the whole dialog.
  const heading = useId()
  return (
    <SceneModal
      transparent
      animationType="fade"
      aria-labelledby={heading}
      visible={props.visible}
      onRequestClose={props.onDismiss}
    >
      <Sheet {...props} heading={heading} />
    </SceneModal>
  )
}

function Sheet({ visible, onDismiss, headerTitle, heading, children }: Props & { heading: string }) {
  const { bottom } = useSafeAreaInsets()
  // Begins out of sight, so that the first opening has a way to slide. The same value must last
  // through all renders, or a rerender would make the panel jump.
  const [offset] = useState(() => new Animated.Value(height))

  function slideTo(toValue: number, duration: number, done?: () => void) {
    Animated.timing(offset, { toValue, duration, useNativeDriver: hasNativeDriver }).start(done)
  }
  // While the panel slides out, visible is still true; the owner hears of it only at the end, so
  // the modal doesn't fade before the motion is over.
  const close = () => slideTo(height, CLOSING, onDismiss)

  // Also when the sheet is wanted again before it has faded.
  useEffect(() => {
    // Starts from wherever the offset stands, and does nothing when visible turns false.
    if (visible) Animated.timing(offset, { toValue: 0, duration: OPENING, useNativeDriver: hasNativeDriver }).start()
  }, [visible, offset])

  const [drag] = useState(() =>
    PanResponder.create({
      // Claims only a downward move of more than 5 points, which leaves a tap on the X in the
      // header a tap.
      onMoveShouldSetPanResponder: (_, { dy }) => dy > 5,
      // Dragging upwards can't lift the panel off the bottom edge: a dy of -30 gives 0.
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
      // Speed or distance is enough by itself: 20 points at 0.9 a millisecond close the sheet,
      // while 20 points at 0.2 let it slide back to 0.
      onPanResponderRelease: (_, { dy, vy }) => (vy > FLICK || dy > DRAG ? close() : slideTo(0, OPENING)),
    }),
  )

  // Only the header takes the drag, so children that scroll keep their own gestures. The backdrop
  // comes before the panel and so lies beneath it.
  return (
    <View style={styles.screen}>
      {/* Not a control of its own: whoever can't see it has the X. */}
      <View onStartShouldSetResponder={() => true} onResponderRelease={close} style={styles.backdrop} />
      <Animated.View style={[styles.sheet, { paddingBottom: 16 + bottom, transform: [{ translateY: offset }] }]}>
        <View style={styles.header} {...drag.panHandlers}>
          <View style={styles.handle} />
          <Heading id={heading} textStyle={styles.title}>
            {headerTitle}
          </Heading>
          <Touchable role="button" aria-label={t('common.close')} onPress={close} style={styles.close}>
            <Icons name="cancel" size={13} color={colors.velmoraBlack} />
          </Touchable>
        </View>
        {children}
      </Animated.View>
    </View>
  )
}

/**
 * The panel takes at most 80% of the height, which leaves some backdrop to tap. The handle's
 * margin of -20 is half its width and centres it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  sheet: {
    maxHeight: '80%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.velmoraWhite,
  },
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingLeft: 20 },
  handle: {
    position: 'absolute',
    top: 6,
    left: '50%',
    width: 40,
    height: 4,
    marginLeft: -20,
    borderRadius: 2,
    backgroundColor: colors.velmoraBorderDarkGrey,
  },
  title: { flex: 1, fontWeight: '500' },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
})
