import type { TravelSettings } from '../TravelSettings'
import type { TravelType } from '../TravelType'
import type { TravelFormLeg } from './EnteredTravel'
import { LegCard } from './LegCard'
import { LegFields } from './LegFields'
import type { TravelFormProps } from './TravelFormProps'
import type { OpenTravelForm } from './useTravelForm'

interface Props extends Pick<OpenTravelForm, 'changeLeg' | 'deleteLeg' | 'toggleLeg'> {
  type: TravelType
  leg: TravelFormLeg
  /** The leg before it. */
  previous?: TravelFormLeg
  index: number
  isOnly: boolean
  settings: TravelSettings
  earlier: TravelFormProps['earlier']
}

const DATES = ['depart_date', 'official_dates', 'accommodation_dates'] as const

/** One leg of a trip. Where there may be several, each has a card of its own. */
export function LegForm({ type, leg, previous, index, isOnly, settings, earlier, ...actions }: Props) {
  const { changeLeg, deleteLeg, toggleLeg } = actions
  const hasReturn = earlier ? type === 'return' : type !== 'one_way'

  /** A return that doesn't show counts for as long as the other dates stay. */
  function change(changes: Partial<TravelFormLeg>) {
    const isMoved = !hasReturn && DATES.some((field) => field in changes)
    changeLeg(index, isMoved ? { ...changes, return_date: '' } : changes)
  }

  const fields = (
    <LegFields
      leg={hasReturn ? leg : { ...leg, return_date: '' }}
      previous={previous}
      hasReturn={hasReturn}
      hasHotel={!earlier}
      hasSearch={earlier !== 'one leg'}
      settings={settings}
      onChange={change}
    />
  )
  if (type !== 'multi_city') return fields
  return (
    <LegCard
      number={index + 1}
      isCollapsed={Boolean(leg.isCollapsed)}
      onToggle={() => toggleLeg(index)}
      onDelete={isOnly ? undefined : () => deleteLeg(index)}
    >
      {fields}
    </LegCard>
  )
}
