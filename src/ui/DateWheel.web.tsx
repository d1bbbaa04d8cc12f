import { t } from '../texts/translator'
import type { Bounds, WheelMode } from './wheelValue'

interface Props extends Bounds {
  mode: WheelMode
  value: string
  onTurn: (value: string) => void
}

const types = { date: 'date', time: 'time', datetime: 'datetime-local' }
const style = { margin: 20, padding: 12, minHeight: 48, font: '18px Roboto, sans-serif', textAlign: 'center' } as const

/** The browser's own field takes the part of the wheel. While it is being typed into it has no value to report. */
export function DateWheel({ mode, value, min, max, onTurn }: Props) {
  return (
    <input
      type={types[mode]}
      aria-label={t('common.select_date')}
      defaultValue={value.replace(' ', 'T')}
      min={min?.replace(' ', 'T')}
      max={max?.replace(' ', 'T')}
      onChange={({ target }) => target.value && onTurn(target.value.replace('T', ' '))}
      style={style}
    />
  )
}
