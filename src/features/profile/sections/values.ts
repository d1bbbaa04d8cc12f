import { isOn } from '../../../api/byValue'
import { textFrom } from '../../../api/replyShapes'
import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import type { Row } from './RecordSection'

/** For a row whose empty text says as little as none. */
export const orNone = (value: unknown): string => textFrom(value) || t('common.na_label')

/** "1 Mar 1990" */
export const writeDate = (value: unknown): string => orNone(convertApiDateTime(textFrom(value), 'D MMM YYYY'))

export const yesOrNo = (flag: unknown): string => t(isOn(flag) ? 'common.yes' : 'common.no')

/** For a row that goes without a value. */
export const whenKnown =
  (field: string): Row['when'] =>
  (record) =>
    record[field] != null
