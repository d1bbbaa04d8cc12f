import { useRef, useState } from 'react'
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native'

import { useBackButton } from '../platform/useBackButton'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { AppTextInput } from './AppTextInput'
import { colors } from './colors'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Props extends Omit<TextInputProps, 'style' | 'value' | 'onChangeText'> {
  value: string
  onChangeText: (text: string) => void
  /** Adds "Cancel" at the right; the field then takes the focus, since the user has just opened the search. */
  onCancel?: () => void
}

/** A search field above a list, or in the place of a screen's header; there the phone's back button closes it. */
export function SearchBar({ value, placeholder = t('common.search'), onChangeText, onCancel, ...input }: Props) {
  const [inFocus, setInFocus] = useState(false)
  const field = useRef<TextInput>(null)
  useBackButton(onCancel)

  return (
    <View style={styles.bar}>
      <View style={[styles.field, inFocus && styles.inFocus]}>
        <Icons name="search" size={16} color={colors.velmoraTagFontGrey} />
        <AppTextInput
          ref={field}
          role="searchbox"
          placeholder={placeholder}
          autoCorrect={false}
          autoFocus={Boolean(onCancel)}
          returnKeyType="search"
          // A browser's text field keeps its keys to itself.
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && onCancel?.()}
          {...input}
          onFocusChange={setInFocus}
          value={value}
          onChangeText={onChangeText}
          style={styles.input}
        />
        {value ? (
          <Touchable
            role="button"
            aria-label={t('accessibility.clear')}
            onPress={() => {
              onChangeText('')
              field.current?.focus()
            }}
            style={styles.clear}
          >
            <Icons name="cancel" size={12} color={colors.velmoraTagFontGrey} />
          </Touchable>
        ) : null}
      </View>
      {onCancel ? (
        <Touchable role="button" onPress={onCancel} style={styles.cancel}>
          <AppText textStyle={styles.cancelText}>{t('common.cancel')}</AppText>
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    // As the header that it replaces, so that nothing below moves.
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    marginRight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 11,
    gap: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBackgroundGrey,
    backgroundColor: colors.velmoraBackgroundGrey,
  },
  inFocus: { borderColor: colors.velmoraOrange },
  input: { height: 42, paddingVertical: 0 },
  clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cancel: { minHeight: 44, justifyContent: 'center', paddingRight: 20 },
  cancelText: { fontWeight: '500', color: colors.velmoraLinkBlue },
})
