import { day, flag, text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'

/** For a row whose empty text says as little as none. */
export const orNone = (value: unknown): string => text(value) || t('common.na_label')

/** "1 Mar 1990" */
export const writeDate = (value: unknown): string => orNone(writeInWords(day(value), 'D MMM YYYY'))

export const yesOrNo = (value: unknown): string => t(flag(value) ? 'common.yes' : 'common.no')

/** For a row that goes without a value. */
export const isKnown = (value: unknown): boolean => value != null
