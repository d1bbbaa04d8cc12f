/*
 * Collects a colleague and two dates and sends them as a new delegation. The colleague is picked
 * in another scene, which receives `setDelegate` as its callback. `submit` checks that the form is
 * complete, sends through `sendOnce` with a way to look the delegation up, announces the possible
 * change and returns to the overview on success. The dates live in two forms: as picked in state,
 * and converted by `toSend` for the request.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { oooActionExecute } from '../../actions/ooo'
import { recordsMayHaveChanged } from '../../api/recordChanges'
import { onlyIf } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, useScene } from '../../platform/navigation'
import { isTappingOn } from '../../platform/taps'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { addDays, todaysDate } from '../../ui/calendarDates'
import { convertApiDateTime } from '../../ui/convertApiDateTime'
import { notify, notifyFailure } from '../../ui/dialogs'
import { IconButton } from '../../ui/IconButton'
import { OutlinedDatePicker } from '../../ui/OutlinedDatePicker'
import { OutlinedValueBox } from '../../ui/OutlinedTextInput'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { toast } from '../../ui/toast'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { useSender } from '../../ui/useSender'
import type { AddressBookEntry } from '../addressbook/AddressBookEntry'
import { fetchDelegations } from './Delegation'
import { DelegationSwitch } from './DelegationSwitch'
import { outOfOfficeScreen } from './outOfOfficeScreen'

/**
 * Used for the request alone; comparisons with fetched delegations need the unconverted date.
 */
const toSend = (date: string) => convertApiDateTime(date, 'DD/MM/YYYY')

/** Asks a colleague to act for the user from one day to another. */
export default function OutOfOfficeRequestContainer() {
  const scene = useScene()
  const { busy, isBusy, call } = useCall()
  const sendOnce = useSender()
  // Worked out once when the screen mounts, and the earliest day in both pickers.
  const [tomorrow] = useState(() => addDays(todaysDate(), 1))
  const [delegate, setDelegate] = useState<AddressBookEntry>()
  const [start, setStart] = useState('')
  const [end, setEnd] = useState('')

  const goBack = useGuardedBack(false)

  // Nothing is sent, or even logged, while a call is running or `isTappingOn` reports true.
  async function submit() {
    if (isBusy() || isTappingOn()) return
    firebaseLogEvent('click_submit_ooo')
    // Each filled field leaves `false`, which the filter removes. With only the colleague chosen,
    // the message names `Start Date,End Date`. The separate test of `delegate` below adds no case;
    // it lets TypeScript know that the value is set.
    const missing = [!delegate && 'Delegate request to', !start && 'Start Date', !end && 'End Date'].filter(Boolean)
    if (!delegate || missing.length > 0) {
      return notify(t('alert.profile.field_required_err', { fieldName: missing.join(',') }))
    }
    const delegation = {
      delegated_to: delegate.employment_info_id,
      start_date: toSend(start),
      end_date: toSend(end),
    }
    // `find` looks for the delegation among those the server holds. A fetched one carries the
    // delegate's name but not their employee id, so the match rests on the name and both dates. It
    // compares `start` and `end` as picked, because the fetched dates are not in the request's
    // `DD/MM/YYYY` form.
    const sending = sendOnce(delegation, {
      send: () => call(oooActionExecute, 'createDelegation', delegation),
      find: () =>
        fetchDelegations(call).then(
          onlyIf((held) =>
            held.some(
              ({ start_date, end_date, delegated_to_name }) =>
                start_date === start && end_date === end && delegated_to_name === delegate.name,
            ),
          ),
        ),
    })
    const reply = await stayWhileSending(scene.key, sending)
    // Stands before the check of `reply.ok`, so a failed attempt is announced too and the screens
    // that listen can look again.
    recordsMayHaveChanged(reply)
    if (!reply.ok) return notifyFailure(reply, t('common.error'))
    // The list may tell of it only some seconds later.
    toast.show(t('common.success'))
    // Names the scene to go back to, and is reached only on success; after a failure the form
    // stays with its values.
    scene.returnTo('OutOfOfficeContainer')
  }

  return (
    <ScreenLayout headerText={t('profile.my_ooos')} busy={busy} onBack={goBack} firebase={outOfOfficeScreen}>
      <ScrollView contentContainerStyle={styles.form}>
        <DelegationSwitch />
        <AppText textStyle={styles.question}>{t('profile.my_ooo.duration')}</AppText>
        <OutlinedDatePicker
          placeholder={t('profile.my_ooo.start_date')}
          min={tomorrow}
          value={start}
          onChange={setStart}
        />
        <OutlinedDatePicker placeholder={t('profile.my_ooo.end_date')} min={tomorrow} value={end} onChange={setEnd} />
        <AppText textStyle={styles.question}>{t('profile.my_ooo.request_to')}</AppText>
        <OutlinedValueBox
          placeholder={t('profile.my_ooo.select_employee')}
          textValue={delegate?.name}
          rightIconName="arrow-right"
          onPress={() => open('OutOfOfficeSelectEmployeeContainer', { onPress: setDelegate })}
        />
      </ScrollView>
      <IconButton buttonText={t('profile.my_ooo.submit')} onPress={submit} customStyle={styles.button} />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: 20 },
  question: { marginTop: 24, marginBottom: 8 },
  button: { margin: 20 },
})
