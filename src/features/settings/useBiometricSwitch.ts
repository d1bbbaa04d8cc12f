/*
 * Holds the state of the biometric switch and carries out its changes across the device's keys,
 * the stored setting and the server.
 */
import { useEffect, useState } from 'react'

import { userActionExecute } from '../../actions/user'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { biometrics } from '../../platform/biometrics'
import { bugsnagNotify } from '../../platform/crashReports'
import { readBiometrics } from '../../platform/readBiometrics'
import { storage } from '../../platform/storage'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'

/** The sign-in with biometrics. It is on once the server holds the key by which it will know the user. */
export function useBiometricSwitch() {
  const { busy, isBusy, call, track } = useCall()
  const [isAvailable, setIsAvailable] = useState(false)
  // Both flags start as false and are corrected once the device has been read, so the switch is
  // neither shown nor on before that.
  const [isOn, setIsOn] = useState(false)

  useEffect(() => {
    void readBiometrics().then((found) => {
      setIsAvailable(found.isAvailable)
      setIsOn(found.isOn)
    })
  }, [])

  async function keep(isEnabled: boolean) {
    // Stores first: if saving fails, the shown state stays as it was.
    await storage.save('biometric_enabled', isEnabled)
    setIsOn(isEnabled)
  }

  async function switchOn() {
    // A declined prompt ends here, before any key is made.
    if (!(await track(biometrics.prompt(t('hamburger_menu.settings.confirm_biometric'))))) return
    const public_key = await track(biometrics.createKeys())
    const reply = await call(userActionExecute, 'post_biometric_key', { public_key })
    if (reply.ok) return keep(true)
    // The server didn't take the key, so the fresh pair is removed. The switch was never set to on
    // and needs no turning back.
    await biometrics.deleteKeys()
    await notify(t('common.oops'), reply.message)
  }

  async function switchOff() {
    await biometrics.deleteKeys()
    await keep(false)
    // Nobody can sign with the key any more, whether or not the server forgets it.
    await call(userActionExecute, 'post_remove_biometric_key')
  }

  async function toggle() {
    if (isBusy()) return
    firebaseLogEvent(isOn ? 'click_biometrics_on' : 'click_biometrics_off')
    // Catches what the sensor, the key store or the storage throws. A refusal by the server comes
    // as a reply and is handled where the key is sent.
    try {
      await (isOn ? switchOff() : switchOn())
    } catch (error) {
      bugsnagNotify(error)
      await notify(t('common.oops'), error instanceof Error ? error.message : undefined)
    }
  }

  return { isAvailable, isOn, busy, toggle }
}
