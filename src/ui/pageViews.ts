/*
 * Turns the address of a loaded page into the name of an analytics event, by way of an ordered
 * table of address pieces. Order matters where one piece contains another: the two longer
 * user-checkins entries stand before the plain one, which would otherwise take their pages.
 */
import { INSURANCE_SITE_HOST } from '../platform/configuration'

/** What analytics is told when a page has loaded, by a piece of its address. The first that fits counts. */
const PAGE_VIEWS: [piece: string, event: string][] = [
  ['status-checkin/user-checkins/create', 'view_filling_response_check_ins'],
  ['status-checkin/user-checkins/show-all-checkins', 'view_responses_check_ins'],
  ['status-checkin/user-checkins', 'view_check_ins_screen'],
  ['spaces/checkin', 'click_available_spaces'],
  ['spaces/scan', 'click_check_in_spaces'],
  ['spaces/index', 'view_spaces_screen'],
  ['rostering/my-rosters', 'view_rostering_screen'],
  ['rostering/open-shifts', 'view_open_shifts_rostering'],
  ['calendar/index', 'view_team_calendar_screen'],
  [`${INSURANCE_SITE_HOST}/products/2`, 'click_motorcycle_insurance'],
  [`${INSURANCE_SITE_HOST}/product/1`, 'click_motorcycle_partner_insurance'],
  [`${INSURANCE_SITE_HOST}/history`, 'click_purchased_insurance'],
  [`${INSURANCE_SITE_HOST}/categories`, 'view_insurance_screen'],
  ['flexi-benefits/benefits', 'click_my_benefits_flexben'],
  ['flexi-benefits/balance-benefits', 'click_balances_flexben'],
  ['flexi-benefits/my-requests', 'click_my_request_flexben'],
  ['flexi-benefits/withdrawn', 'click_withdrawn_flexben'],
  ['flexi-benefits/drafts', 'click_drafts_flexben'],
  ['flexi-benefits/submit/select-type', 'click_submit_claim_flexben'],
  ['flexi-benefits/request/show', 'view_submitted_request_flexben'],
  ['flexi-benefits/main', 'view_flexben_screen'],
]

/**
 * Undefined where no piece fits. A piece may stand anywhere in the address, the query included,
 * and upper and lower case differ. It needn't end where a path segment does: products/2 fits
 * products/25 too.
 */
export const pageViewOf = (address: string): string | undefined =>
  PAGE_VIEWS.find(([piece]) => address.includes(piece))?.[1]
