import { entries } from '../platform/navigation'

/** Whether one of the scenes is a payment page. Money may be on its way, and only that page hears of it. */
export const isPaying = (scenes = entries()): boolean => scenes.some(({ props }) => Object(props).checkOnBack === true)
