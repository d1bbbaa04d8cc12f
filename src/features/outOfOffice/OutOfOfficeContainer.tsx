import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { type Id, isSame } from '../../api/byValue'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { LoadFailure } from '../../ui/LoadFailure'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Toggle } from '../../ui/Toggle'
import { type Delegation, fetchDelegations } from './Delegation'
import { OutOfOfficeDetails } from './OutOfOfficeDetails'
import { outOfOfficeScreen } from './outOfOfficeScreen'

/** The colleague who acts for the user while the user is away, or the way to name one. */
export default function OutOfOfficeContainer() {
  const { busy, call, callQuietly } = useCall()
  /** Stays when the server refuses to list any: the colleague may go on acting. */
  const [known, setKnown] = useState<Delegation[]>()
  const { isAwaited, failure, refusal, reload } = useLoad(() => fetchDelegations(callQuietly), setKnown)
  useRecordChanges(reload)
  /** An older answer may still list it. */
  const [ended, setEnded] = useState<Id>()
  const current = known?.find(({ id }) => !isSame(id, ended))

  return (
    <ScreenLayout headerText={t('profile.my_ooos')} busy={busy || isAwaited} firebase={outOfOfficeScreen}>
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {current ? (
        <OutOfOfficeDetails data={current} call={call} onEnded={() => setEnded(current.id)} />
      ) : known || refusal ? (
        // The server may also refuse because there is no delegation.
        <Invitation />
      ) : null}
    </ScreenLayout>
  )
}

const Invitation = () => (
  <ScrollView contentContainerStyle={styles.invitation}>
    <Picture source={require('../../resources/assets/out-of-office.png')} size={80} />
    <AppText textStyle={styles.question}>{t('profile.my_ooo.ask_turnon')}</AppText>
    <Toggle
      aria-label={t('profile.my_ooo.turnon')}
      value={false}
      onValueChange={() => open('OutOfOfficeRequestContainer')}
    />
  </ScrollView>
)

const styles = StyleSheet.create({
  invitation: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  question: { fontWeight: '700', textAlign: 'center' },
})
