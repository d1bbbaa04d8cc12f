/*
 * Keeps the entries of the form in React state and offers the operations that change them. Changes
 * to a leg go through updateLeg and updateLegs, which copy the list and leave the other legs as
 * they are.
 */
import { useState } from 'react'

import { blankLeg, type EnteredTravel, type TravelFormLeg } from './EnteredTravel'

/** What the form holds, and how it changes. */
export function useTravelForm(open: () => EnteredTravel) {
  // React calls open for the first state alone; a different function on a later render has no
  // effect.
  const [form, setForm] = useState(open)
  const [isChanged, setIsChanged] = useState(false)

  // Building on the state before lets several changes in one event add up.
  const updateLegs = (update: (legs: TravelFormLeg[]) => TravelFormLeg[]) =>
    setForm((before) => ({ ...before, travel_legs: update(before.travel_legs) }))

  const updateLeg = (index: number, update: (leg: TravelFormLeg) => Partial<TravelFormLeg>) =>
    updateLegs((legs) => legs.map((leg, at) => (at === index ? { ...leg, ...update(leg) } : leg)))

  return {
    form,
    /** Something was entered that isn't kept anywhere else. */
    isChanged,
    change(changes: Partial<EnteredTravel>) {
      setForm((before) => ({ ...before, ...changes }))
      setIsChanged(true)
    },
    addLeg() {
      updateLegs((legs) => [...legs, blankLeg])
      setIsChanged(true)
    },
    changeLeg(index: number, changes: Partial<TravelFormLeg>) {
      updateLeg(index, () => changes)
      setIsChanged(true)
    },
    deleteLeg(index: number) {
      updateLegs((legs) => legs.filter((_, at) => at !== index))
      setIsChanged(true)
    },
    // Folding a card enters nothing, so isChanged stays as it was.
    toggleLeg: (index: number) => updateLeg(index, ({ isCollapsed }) => ({ isCollapsed: !isCollapsed })),
  }
}

export type OpenTravelForm = ReturnType<typeof useTravelForm>
