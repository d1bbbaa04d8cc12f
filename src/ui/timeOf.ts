import dayjs, { type Dayjs } from 'dayjs'

import { day, moment } from '../api/readers'

/** A time as the server writes it, which is a local one; invalid where there is none. */
export const timeOf = (written: string | null | undefined): Dayjs => dayjs(day(written) && moment(written))
