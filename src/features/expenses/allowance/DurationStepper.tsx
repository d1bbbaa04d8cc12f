import { StyleSheet, View } from 'react-native'

import { announce } from '../../../platform/announce'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import type { Glyph } from '../../../ui/glyphs'
import { Icons } from '../../../ui/Icons'
import { Touchable } from '../../../ui/Touchable'

interface Props {
  /** Days or nights; 0 while nothing can be claimed. */
  duration: number
  max: number
  onChange: (duration: number) => void
}

/** Claims fewer days or nights than the dates give. */
export function DurationStepper({ duration, max, onChange }: Props) {
  function change(changed: number) {
    onChange(changed)
    announce(String(changed))
  }
  return (
    <View style={styles.row}>
      {max > 0 ? (
        <Step
          iconName="minus"
          label={t('accessibility.decrease')}
          disabled={duration <= 1}
          onPress={() => change(duration - 1)}
        />
      ) : null}
      <AppText textStyle={styles.duration}>{duration || '-'}</AppText>
      {max > 0 ? (
        <Step
          iconName="plus"
          label={t('accessibility.increase')}
          disabled={duration >= max}
          onPress={() => change(duration + 1)}
        />
      ) : null}
    </View>
  )
}

interface StepProps {
  iconName: Glyph
  label: string
  disabled: boolean
  onPress: () => void
}

const Step = ({ iconName, label, disabled, onPress }: StepProps) => (
  <Touchable role="button" aria-label={label} disabled={disabled} onPress={onPress} style={styles.step}>
    <Icons name={iconName} size={20} color={disabled ? colors.velmoraBorderDarkGrey : colors.velmoraOrange} />
  </Touchable>
)

const styles = StyleSheet.create({
  // The buttons are as large as a finger, but the row is as high as a line of text, and ends where those do.
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', marginVertical: -12, marginRight: -12 },
  duration: { minWidth: 28, fontSize: 14, fontWeight: '700', textAlign: 'center' },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
