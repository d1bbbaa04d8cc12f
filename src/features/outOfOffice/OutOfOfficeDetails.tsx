/*
 * Shows one delegation and lets the user end it. The status decides only the wording, cancel for
 * an active one and withdraw otherwise; both go through `end` and the same delete request. The
 * outcome goes two ways: `onEnded` tells the parent at once, and `recordsMayHaveChanged` announces
 * it to those who listen for changes.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { oooActionExecute } from '../../actions/ooo'
import { isSame } from '../../api/byValue'
import { recordsMayHaveChanged } from '../../api/recordChanges'
import { doneIf, onlyIf } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { t } from '../../texts/translator'
import { writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { confirm, notifyFailure } from '../../ui/dialogs'
import { IconButton } from '../../ui/IconButton'
import { oooStatus } from '../../ui/statusLabels'
import { SummaryItem } from '../../ui/SummaryItem'
import { useScreenView } from '../../ui/useScreenView'
import { type Delegation, fetchDelegations } from './Delegation'
import { DelegationSwitch } from './DelegationSwitch'
import { outOfOfficeScreen } from './outOfOfficeScreen'

/**
 * A string, because `status` is read as text. Pending "0" and accepted "1" both fall on the
 * withdraw side.
 */
const ACTIVE = '2'

interface Props {
  data: Delegation
  /** Of the screen around it, which covers itself meanwhile. */
  call: Call
  onEnded: () => void
}

export function OutOfOfficeDetails({ data, call, onEnded }: Props) {
  const isActive = data.status === ACTIVE

  // Analytics counts a delegation as a view of its own, besides that of the screen around it.
  useScreenView(outOfOfficeScreen)

  // Logs the tap before asking, so a declined question is counted too.
  async function end() {
    firebaseLogEvent('click_submit_ooo')
    const question = t(isActive ? 'profile.my_ooo.ask_cancel' : 'profile.my_ooo.ask_withdraw')
    if (!(await confirm(question, { confirmText: t('common.confirm') }))) return
    // The delete request is already on its way when `doneIf` receives it, whereas the check is a
    // function that can run later. That check fetches the list again and holds if no entry has
    // this id, which is also true of an empty list.
    const reply = await doneIf(
      () => fetchDelegations(call).then(onlyIf((held) => held.every(({ id }) => !isSame(id, data.id)))),
      call(oooActionExecute, 'deleteDelegation', { delegation_id: data.id }),
    )
    // `onEnded` comes before the records are announced, so the parent already hides this id when a
    // reload brings an older list that still has it.
    if (reply.ok) onEnded()
    else await notifyFailure(reply, t('common.error'))
    // Runs after a failure as well, once the notice is dealt with, since the reply is passed on
    // whatever its result.
    recordsMayHaveChanged(reply)
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <DelegationSwitch />
        <SummaryItem heading={t('common.status')} content={oooStatus(data.status)} />
        <View style={styles.dates}>
          <SummaryItem heading={t('common.from')} content={writeInWords(data.start_date)} />
          <SummaryItem heading={t('common.to')} content={writeInWords(data.end_date)} />
        </View>
        <SummaryItem heading={t('profile.my_ooo.delegated_to')} content={data.delegated_to_name} />
      </ScrollView>
      <IconButton
        buttonText={t(isActive ? 'profile.my_ooo.cancel_request' : 'profile.my_ooo.withdraw_request')}
        onPress={end}
        customStyle={styles.button}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, padding: 20 },
  dates: { flexDirection: 'row', gap: 48 },
  button: { margin: 20, backgroundColor: colors.velmoraButtonRed },
})
