import { useEffect, useEffectEvent, useState } from 'react'

import { myDetailsActionExecute } from '../../../actions/myDetails'
import { as, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { bugsnagNotify } from '../../../platform/crashReports'
import { choosePortrait, mayUseCamera, takePortrait } from '../../../platform/pickers'
import { useIsOnTop } from '../../../platform/navigation'
import type { Portrait } from '../../../platform/portrait'
import { personalInfo } from '../../../reducers/myDetailsReducer'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'

const sources = { camera: takePortrait, library: choosePortrait }
export type PhotoSource = keyof typeof sources

/** The user's photo as the company keeps it, and the way to change it. */
export function useProfilePhoto() {
  const { call } = useCall()
  // The rest of the profile waits for a change, but not for the photo to show.
  const { busy, track } = useCall()
  const known = useAppSelector((state) => state.myDetailsReducer.personalInfo.data)
  /** What the company has taken from here. It shows even when the record can't be read again. */
  const [sent, setSent] = useState<string>()

  const read = () => call(myDetailsActionExecute, 'get_userPersonalInfo').then(as(personalInfo))
  const isShown = useIsOnTop()
  const [isRead, setIsRead] = useState(false)
  const readOnce = useEffectEvent(async () => {
    if (isShown && !isRead) setIsRead((await read()).ok)
  })
  // A photo that couldn't be read is asked for again when the user comes back.
  useEffect(() => void readOnce(), [isShown])

  async function send({ type, base64 }: Portrait): Promise<Reply> {
    let id = known?.id
    if (!id) {
      const reply = await read()
      if (!reply.ok) return reply
      id = reply.data.id
    }
    // Nobody knows whose photo it would become.
    if (!id) return { ok: false, message: t('common.please_retry') }
    const attachment_name = `${id}.${type === 'image/png' ? 'png' : 'jpg'}`
    return call(myDetailsActionExecute, 'put_userPersonalInfo', { id, attachment: base64, attachment_name })
  }

  /** Resolves with the reason why the photo stays as it was, if the user has to know one. */
  async function pick(source: PhotoSource): Promise<string | void> {
    if (source === 'camera' && !(await mayUseCamera())) return t('common.permission_camera')
    const portrait = await sources[source]()
    if (!portrait) return bugsnagNotify('The user thought better of a new profile photo.')
    const reply = await send(portrait)
    if (!reply.ok) {
      // Without a reply the photo may have arrived all the same.
      if (!reply.body && (await read()).ok) setSent(undefined)
      return reply.message
    }
    setSent(`data:${portrait.type};base64,${portrait.base64}`)
    await read()
  }

  async function change(source: PhotoSource) {
    const refusal = await track(pick(source)).catch((error) => {
      bugsnagNotify(error)
      return t('common.please_retry')
    })
    if (refusal) await notify('', refusal)
  }

  return { photo: sent ?? known?.attachment ?? '', busy, change }
}
