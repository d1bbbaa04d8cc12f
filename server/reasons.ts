import type { Reply } from './routes'

/** The calls that say in `data` why they refuse: sign-in, all about the user, requests, and a few others. */
const IN_DATA = [
  /^POST auth\//,
  /^\w+ v1\/users\/(?!leaves|travel|expenses|workflow)/,
  /^POST v1\/users\/leaves\/(replacement\/)?apply$/,
  /^GET v1\/users\/leaves\/requests\/:id\/withdraw$/,
  /^(GET|DELETE) v1\/users\/travel\/(approval-)?request\/:id/,
  /^POST v1\/users\/travel\/request\/create$/,
  /^(POST|DELETE) v1\/users\/(expenses|workflow)\/requests/,
  /^GET v1\/users\/expenses\/company-expense-policies\/dynamic-rate$/,
  /^POST v1\/users\/\w+\/approval-requests?\/:id\/approve-or-reject$/,
  /^GET v1\/profile\/settings$/,
  /^POST v1\/timetracker\/manual-timesheet/,
  /^PUT v1\/company\/sign-off-documents\//,
  /^POST v1\/saleskits\/form\//,
]

/** Puts the reason of a refusal where the call has it. In the other field stands nothing that a user could read. */
export const withReason = (reply: Reply, route: string): Reply =>
  (IN_DATA.some((calls) => calls.test(route)) && reply.inData) || reply
