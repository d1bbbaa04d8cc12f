/*
 * Shows a label with a box behind it, the whole line being one control. The parent owns the state:
 * a tap only proposes the opposite of `checked`, and the tick changes once the parent passes the
 * new value back.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Props {
  label: string
  checked: boolean
  disabled?: boolean
  /**
   * Gets the state wanted, not the present one: a tap on a ticked line gives false.
   */
  onChange: (checked: boolean) => void
}

/** A line of a form that is ticked or not. */
export const TickBox = ({ label, checked, disabled, onChange }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={checked}
    disabled={disabled}
    onPress={() => onChange(!checked)}
    style={[styles.line, disabled && styles.disabled]}
  >
    <AppText textStyle={styles.label}>{label}</AppText>
    <View style={[styles.box, checked && styles.ticked]}>
      {checked ? <Icons name="tick" size={12} color={colors.velmoraWhite} /> : null}
    </View>
  </Touchable>
)

/**
 * The box has its size and border in both states, so ticking it moves nothing.
 */
const styles = StyleSheet.create({
  line: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  label: { flex: 1, fontSize: 14 },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.velmoraFontGrey,
  },
  ticked: { borderColor: colors.velmoraOrange, backgroundColor: colors.velmoraOrange },
})
