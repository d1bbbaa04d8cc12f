import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'

/** For somebody who has gone elsewhere, or had to sign in again, before a step could go on with a question. */
export async function tellUnrecorded(): Promise<undefined> {
  await notify(t('timetracking.not_recorded'), t('timetracking.not_recorded_description'))
}
