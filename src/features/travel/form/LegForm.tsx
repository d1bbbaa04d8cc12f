import type { TravelSettings } from '../TravelSettings'
import type { TravelType } from '../TravelType'
import type { TravelFormLeg } from './EnteredTravel'
import { LegCard } from './LegCard'
import { LegFields } from './LegFields'
import { hasReturn, type TravelFormProps } from './TravelFormProps'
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

/** One leg of a trip. Where there may be several, each has a card of its own. */
export function LegForm({ type, leg, previous, index, isOnly, settings, earlier, ...actions }: Props) {
  const { changeLeg, deleteLeg, toggleLeg } = actions
  const showsReturn = hasReturn(type, earlier)

  /** A return that doesn't show belongs to the departure that was entered with it. */
  function change(changes: Partial<TravelFormLeg>) {
    const isMoved = !showsReturn && 'depart_date' in changes && changes.depart_date !== leg.depart_date
    changeLeg(index, isMoved ? { ...changes, return_date: '' } : changes)
  }

  const fields = (
    <LegFields
      leg={showsReturn ? leg : { ...leg, return_date: '' }}
      previous={previous}
      hasReturn={showsReturn}
      earlier={earlier}
      settings={settings}
      onChange={change}
    />
  )
  if (type !== 'multi_city') return fields
  return (
    <LegCard
      number={index + 1}
      isCollapsed={leg.isCollapsed}
      onToggle={() => toggleLeg(index)}
      onDelete={isOnly ? undefined : () => deleteLeg(index)}
    >
      {fields}
    </LegCard>
  )
}
