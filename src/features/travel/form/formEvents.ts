/*
 * Chooses the analytics names for the form by whether a manager is given: with one, those for a
 * request on behalf of somebody else, otherwise the user's own.
 */
import type { ManagerDetails } from '../../../requests/ManagerDetails'

const className = 'ApplyTravelSummaryScreen'

const own = {
  firebase: {
    sceneName: 'apply_my_travel_summary_screen',
    className,
    logEvent: 'view_apply_my_travel_summary_screen',
  },
  submission: {
    ask: 'click_yes_submit_apply_my_travel',
    refuse: 'click_no_submit_apply_my_travel',
    send: 'click_submit_apply_my_travel',
  },
  save: 'click_save_apply_my_travel',
}

/**
 * The type makes both sets share one shape. The names follow no common pattern, so they can't be
 * built by adding a suffix.
 */
const onBehalf: typeof own = {
  firebase: {
    sceneName: 'apply_my_travel_summary_screen_on_behalf',
    className,
    logEvent: 'view_apply_my_travel_summary_on_behalf',
  },
  submission: {
    ask: 'click_yes_apply_my_travel_on_behalf',
    refuse: 'click_no_apply_my_travel_on_behalf',
    send: 'click_submit_apply_my_travel_on_behalf',
  },
  save: 'click_save_apply_travel_on_behalf',
}

/** What analytics hears of the form. */
export const formEvents = (manager?: ManagerDetails) => (manager ? onBehalf : own)
