import type { Reply } from './routes'

/** The calls that say in `data` why they refuse: sign-in, requests, records of the profile, and a few others. */
const IN_DATA = [
  /^POST auth\//,
  /^GET v1\/users\/validate\//,
  /^POST v1\/users\/leaves\/(replacement\/)?apply$/,
  /^GET v1\/users\/leaves\/requests\/:id\/withdraw$/,
  /^(GET|DELETE) v1\/users\/travel\/(approval-)?request\/:id/,
  /^POST v1\/users\/travel\/request\/create$/,
  /^(POST|DELETE) v1\/users\/(expenses|workflow)\/requests/,
  /^POST v1\/users\/\w+\/approval-requests?\/:id\/approve-or-reject$/,
  /^\w+ v1\/users\/(company-)?(user|custom)-/,
  /^POST v1\/timetracker\/manual-timesheet/,
  /^PUT v1\/company\/sign-off-documents\//,
  /^POST v1\/saleskits\/form\//,
]

/** Puts the reason of a refusal where the call has it. In the other field stands nothing that a user could read. */
export const withReason = (reply: Reply, route: string): Reply =>
  (IN_DATA.some((calls) => calls.test(route)) && reply.inData) || reply
