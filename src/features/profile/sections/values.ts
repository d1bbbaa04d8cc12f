import { textFrom } from '../../../api/replyShapes'
import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'

/** For a row whose empty text says as little as none. */
export const orNone = (value: unknown): string => textFrom(value) || t('common.na_label')

/** "1 Mar 1990" */
export const writeDate = (value: unknown): string => orNone(convertApiDateTime(textFrom(value), 'D MMM YYYY'))
