import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { t } from '../../../texts/translator'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import type { ScreenView } from '../../../ui/useScreenView'

interface Props {
  headerText: string
  onBack: () => void
  /** Adds a tick to the header, where there is something to save. */
  onSave?: false | (() => void)
  busy: boolean
  firebase?: ScreenView
  children: ReactNode
}

/** The frame of every form of the profile. */
export const FormScreen = ({ headerText, onBack, onSave, busy, firebase, children }: Props) => (
  <ScreenLayout
    headerText={headerText}
    onBack={onBack}
    actions={onSave ? [{ label: t('common.save'), iconName: 'tick', onPress: onSave }] : []}
    busy={busy}
    firebase={firebase}
  >
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      {children}
    </ScrollView>
  </ScreenLayout>
)

const styles = StyleSheet.create({ form: { flexGrow: 1, gap: 16, padding: 20, paddingBottom: 40 } })
