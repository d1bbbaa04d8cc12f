import { t } from '../texts/translator'
import { type Bounds, earliest, type WheelMode } from './wheelValue'

interface Props extends Bounds {
  mode: WheelMode
  value: string
  onTurn: (value: string) => void
}

const types = { date: 'date', time: 'time', datetime: 'datetime-local' }
/** Without a maximum, a browser's field takes years of more than four digits. */
const latest = { date: '9999-12-31', time: '23:59', datetime: '9999-12-31 23:59' }
const style = { margin: 20, padding: 12, minHeight: 48, font: '18px Roboto, sans-serif', textAlign: 'center' } as const

/** The browser's own field takes the part of the wheel. It reports a half-typed year, too, and nothing for 31 February. */
export function DateWheel({ mode, value, min, max = latest[mode], onTurn }: Props) {
  return (
    <input
      type={types[mode]}
      aria-label={t('common.select_date')}
      defaultValue={value.replace(' ', 'T')}
      min={earliest(mode, { min }).replace(' ', 'T')}
      max={max.replace(' ', 'T')}
      onChange={({ target }) => onTurn(target.value.replace('T', ' '))}
      style={style}
    />
  )
}
