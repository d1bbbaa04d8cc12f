import { ScrollView, StyleSheet, View } from 'react-native'

import { oooActionExecute } from '../../actions/ooo'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { returnTo } from '../../platform/navigation'
import type { Delegation } from '../../reducers/oooReducer'
import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { convertApiDateTime } from '../../ui/convertApiDateTime'
import { confirm, notify } from '../../ui/dialogs'
import { IconButton } from '../../ui/IconButton'
import { LoadingOverlay } from '../../ui/LoadingOverlay'
import { oooStatus } from '../../ui/statusLabels'
import { SummaryItem } from '../../ui/SummaryItem'
import { useScreenView } from '../../ui/useScreenView'
import { DelegationSwitch } from './DelegationSwitch'
import { outOfOfficeScreen } from './outOfOfficeScreen'

const ACTIVE = '2'

export function OutOfOfficeDetails({ data }: { data: Delegation }) {
  const { busy, call } = useCall()
  const isActive = data.status === ACTIVE

  // Analytics counts a delegation as a view of its own, besides that of the screen around it.
  useScreenView(outOfOfficeScreen)

  async function end() {
    firebaseLogEvent('click_submit_ooo')
    const question = t(isActive ? 'profile.my_ooo.ask_cancel' : 'profile.my_ooo.ask_withdraw')
    if (!(await confirm(question, { confirmText: t('common.confirm') }))) return
    const reply = await call(oooActionExecute, 'deleteDelegation', { delegation_id: data.id })
    if (!reply.ok) await notify(t('common.error'), reply.message)
    returnTo('OutOfOfficeContainer')
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <DelegationSwitch />
        <SummaryItem heading={t('common.status')} content={oooStatus(data.status)} />
        <View style={styles.dates}>
          <SummaryItem heading={t('common.from')} content={convertApiDateTime(data.start_date)} />
          <SummaryItem heading={t('common.to')} content={convertApiDateTime(data.end_date)} />
        </View>
        <SummaryItem heading={t('profile.my_ooo.delegated_to')} content={data.delegated_to_name} />
      </ScrollView>
      <IconButton
        buttonText={t(isActive ? 'profile.my_ooo.cancel_request' : 'profile.my_ooo.withdraw_request')}
        onPress={end}
        customStyle={styles.button}
      />
      {busy ? <LoadingOverlay /> : null}
    </>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, padding: 20 },
  dates: { flexDirection: 'row', gap: 48 },
  button: { margin: 16, backgroundColor: colors.velmoraButtonRed },
})
