import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { showAlert } from '../platform/alert'
import { bugsnagNotify } from '../platform/crashReports'
import { keepInput, keptNotice } from '../platform/keptInput'
import { onReturn } from '../platform/onReturn'
import { type AppUpdate, findUpdate } from '../platform/updates'
import { t } from '../texts/translator'
import { notify } from '../ui/dialogs'
import { DownloadUpdates } from './DownloadUpdates'
import { isPaying } from './isPaying'

const TITLE = 'There is a newer version of the app'
const MANDATORY = `${TITLE}. You need to update it in order to continue using Tavlo`

async function isAccepted({ isMandatory }: AppUpdate): Promise<boolean> {
  if (!isMandatory) return (await showAlert(TITLE, 'Go on, update it now', 'No, thanks', 'Sure')) === 'Sure'
  await showAlert(TITLE, MANDATORY, 'OK')
  return true
}

/** Looks for an update when the application starts and whenever the user comes back to it, and installs it at once. */
export default function Updates() {
  const [percentage, setPercentage] = useState<number>()
  const isUnderWay = useRef(false)

  async function install({ install }: AppUpdate) {
    setPercentage(0)
    // The application is about to start anew.
    const kept = keptNotice(await keepInput())
    if (kept) await notify(kept)
    try {
      await install((share) => setPercentage(Math.floor(share * 100)))
      setPercentage(undefined)
    } catch (error) {
      setPercentage(undefined)
      bugsnagNotify(error)
      await notify(t('common.oops'), t('common.please_retry'))
    }
  }

  const update = useEffectEvent(async () => {
    if (isUnderWay.current) return
    isUnderWay.current = true
    const found = await findUpdate()
    // An update would end a payment. The user is asked when they next come back.
    if (found && !isPaying() && (await isAccepted(found))) await install(found)
    isUnderWay.current = false
  })

  useEffect(() => {
    void update()
    return onReturn(update)
  }, [])

  return percentage === undefined ? null : <DownloadUpdates statusPercentage={percentage} />
}
