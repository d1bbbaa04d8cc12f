/*
 * Draws a button and, in a modal over the whole window, the menu that belongs to it. A press
 * measures the button, and the result both places the menu and makes it visible. Choosing an
 * entry, pressing beside the menu or asking the modal to close clears that place again.
 */
import { useId, useRef, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { SceneModal } from './SceneModal'
import { Touchable } from './Touchable'
import { useAfterClosing } from './useAfterClosing'

interface MenuOption {
  label: string
  iconName?: Glyph
  /** It holds at the moment. */
  isChosen?: boolean
  onPress: () => void
}

interface Props {
  options: MenuOption[]
  onOpen?: () => void
  /** What opens the menu, in place of the dots. */
  iconName?: Glyph
  label?: string
  color?: string
}

/** Three dots or another glyph at the right of a row or header, with a small menu beside it. */
export function PopupMenu({
  options,
  onOpen,
  iconName = 'more-vert',
  label = t('accessibility.options'),
  ...look
}: Props) {
  // Ties the modal to its button, whose label thus names the menu too.
  const id = useId()
  const trigger = useRef<View>(null)
  const window = useWindowDimensions()
  // Position and open state in one: the menu shows exactly while this is set, so it can't appear
  // before it has a place.
  const [place, setPlace] = useState<{ top: number } | { bottom: number }>()
  // One entry with `isChosen` set, even to false, makes the whole menu a radio group; without any,
  // the entries are plain commands.
  const isChoice = options.some(({ isChosen }) => isChosen !== undefined)
  const close = () => setPlace(undefined)
  // Holds the entry's action back until the menu has closed, as the action may open something
  // else.
  const choose = useAfterClosing((option: MenuOption) => option.onPress())

  // `onOpen` runs before the button is measured, so it is told before the menu shows.
  function open() {
    onOpen?.()
    // The menu goes where there is more room. In a window 800 high, a button 48 high at y 100 gets
    // its menu below, from 148 down; one at y 700 gets it above, with `bottom` 100, so that the
    // menu ends at the button's upper edge.
    trigger.current?.measureInWindow((_x, y, _width, height) =>
      setPlace(y < window.height / 2 ? { top: y + height } : { bottom: window.height - y }),
    )
  }

  return (
    <>
      <Touchable
        ref={trigger}
        id={id}
        role="button"
        aria-label={label}
        aria-expanded={Boolean(place)}
        onPress={open}
        style={styles.trigger}
      >
        <Icons name={iconName} size={20} color={look.color ?? colors.velmoraTagFontGrey} />
      </Touchable>
      <SceneModal
        transparent
        statusBarTranslucent
        animationType="fade"
        aria-labelledby={id}
        visible={Boolean(place)}
        onRequestClose={close}
      >
        {/* Takes the focus itself: the second of two presses of a key would choose the first entry. */}
        <View role={isChoice ? 'radiogroup' : 'menu'} tabIndex={-1} style={[styles.menu, place]}>
          {options.map((option, index) => (
            <Touchable
              key={option.label}
              role={isChoice ? 'radio' : 'menuitem'}
              aria-checked={option.isChosen}
              style={[styles.option, index > 0 && styles.divided]}
              onPress={() => {
                // Clearing the place starts the closing that `choose` waits for.
                close()
                choose(option)
              }}
            >
              {option.iconName ? <Icons name={option.iconName} size={20} color={colors.velmoraTagFontGrey} /> : null}
              <AppText textStyle={[styles.label, option.isChosen && styles.chosen]}>{option.label}</AppText>
            </Touchable>
          ))}
        </View>
        {/* After the entries, so that keys and screen readers reach those first. */}
        <Pressable role="button" aria-label={t('common.close')} onPress={close} style={StyleSheet.absoluteFill} />
      </SceneModal>
    </>
  )
}

/**
 * The menu needs its `zIndex`: the closing surface comes after it and fills the window, and would
 * otherwise lie on top and take the presses meant for the entries.
 */
const styles = StyleSheet.create({
  trigger: { minWidth: 44, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  menu: {
    position: 'absolute',
    zIndex: 1,
    right: 12,
    maxWidth: '80%',
    borderRadius: 8,
    backgroundColor: colors.velmoraWhite,
    boxShadow: '0 2px 12px rgba(43, 43, 43, 0.3)',
  },
  option: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  divided: { borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  label: { flexShrink: 1, fontSize: 14 },
  chosen: { fontWeight: '700' },
})
