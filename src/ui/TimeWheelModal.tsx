import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { DateWheel } from './DateWheel'
import { notify } from './dialogs'
import { SceneModal } from './SceneModal'
import { Touchable } from './Touchable'
import { type Bounds, openingValue, refusalOf, type WheelMode } from './wheelValue'

export interface TimeWheelProps extends Bounds {
  visible: boolean
  /** What is being chosen, for those who can't see the field below. */
  title: string
  mode: WheelMode
  /** "2024-03-01", "08:30" or "2024-03-01 08:30", as the bounds and what `onChange` is given. */
  value?: string | null
  /** The user has confirmed a choice. It counts at once: whoever is quick opens the next scene before the wheel has gone. */
  onChange: (value: string) => void
  onClose: () => void
}

/** A wheel at the foot of the screen that chooses a day, a time of day, or both. */
export function TimeWheelModal({ visible, title, onChange, onClose, ...wheel }: TimeWheelProps) {
  return (
    <SceneModal transparent animationType="fade" aria-label={title} visible={visible} onRequestClose={onClose}>
      <Wheel onChange={onChange} onClose={onClose} {...wheel} />
    </SceneModal>
  )
}

function Wheel({ mode, value, min, max, onChange, onClose }: Omit<TimeWheelProps, 'visible' | 'title'>) {
  const { bottom } = useSafeAreaInsets()
  const [shown, setShown] = useState(() => openingValue(mode, value, { min, max }, new Date()))

  function confirm() {
    const refusal = refusalOf(mode, shown, { min, max })
    if (refusal) return notify(refusal)
    onClose()
    onChange(shown)
  }

  return (
    <View style={styles.backdrop}>
      {/* Takes the focus itself: the second of two presses of a key would confirm a day that nobody has chosen. */}
      <View tabIndex={-1} style={[styles.panel, { paddingBottom: 24 + bottom }]}>
        <Touchable role="button" onPress={() => void confirm()} style={styles.confirm}>
          <AppText textStyle={styles.confirmText}>{t('common.confirm')}</AppText>
        </Touchable>
        <DateWheel mode={mode} value={shown} min={min} max={max} onTurn={setShown} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  panel: { backgroundColor: colors.velmoraWhite },
  confirm: {
    minHeight: 48,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  confirmText: { fontWeight: '600', color: colors.velmoraLinkBlue },
})
