/** What the application knows of a policy's rules, by its own names. An absent rule doesn't apply. */
export interface Rules {
  allow_half_day?: 1
  /** Only working days count. Without it every day does. */
  count_day_as?: 1
  /** Always so many days, one after the other. */
  consecutive_days?: number
  /** The most days of one request. */
  leave_count?: number
  emergency_leave?: 1
  /** Half days need the time from when until when. */
  required_time?: 1
  required_attachment?: 1
  required_description?: 1
  show_entitlement_to_employee?: 1
  /** With `has_limit` 0, or with `show_limit_to_employee` 0, employees don't see the balance. */
  is_limit?: 1
  has_limit?: 0 | 1
  show_limit_to_employee?: 0 | 1
}

export interface Policy {
  id: number
  name: string
  /** Stands for the kind of leave in the calendars. */
  code: 'AL' | 'SL' | 'EL' | 'GL' | 'RC'
  /** The days of a year, which may grow with the years of service. */
  days: number | ((service: number) => number)
  rules: Rules
  /** How many days ahead it must be asked for. */
  notice?: number
  /** The most days that go over into the next year. */
  carried?: number
  /** Days that were worked on days off are used up before its own. */
  usesCredit?: boolean
  /** Where further days come from once its own are used up. */
  next?: Policy[]
  /** Kinds of special leave, which share the days of this one. */
  parts?: Policy[]
}

export const annual: Policy = {
  id: 1,
  name: 'Annual Leave',
  code: 'AL',
  days: (service) => (service < 2 ? 14 : service < 5 ? 16 : 18),
  rules: { allow_half_day: 1, count_day_as: 1, show_entitlement_to_employee: 1 },
  carried: 5,
  usesCredit: true,
}

export const medical: Policy = {
  id: 2,
  name: 'Medical Leave',
  code: 'SL',
  days: (service) => (service < 2 ? 14 : service < 5 ? 18 : 22),
  rules: { allow_half_day: 1, count_day_as: 1, required_attachment: 1, show_entitlement_to_employee: 1 },
}

export const emergency: Policy = {
  id: 3,
  name: 'Emergency Leave',
  code: 'EL',
  days: 3,
  rules: {
    allow_half_day: 1,
    count_day_as: 1,
    emergency_leave: 1,
    required_description: 1,
    show_entitlement_to_employee: 1,
  },
  notice: 3,
}

export const timeOff: Policy = {
  id: 4,
  name: 'Time Off',
  code: 'GL',
  days: 6,
  rules: { allow_half_day: 1, count_day_as: 1, required_time: 1, show_entitlement_to_employee: 1 },
}

const unpaid: Policy = {
  id: 5,
  name: 'Unpaid Leave',
  code: 'GL',
  days: 365,
  rules: { count_day_as: 1, is_limit: 1, has_limit: 0, required_description: 1 },
}

export const family: Policy = {
  id: 6,
  name: 'Family Care Leave',
  code: 'GL',
  days: 2,
  rules: { allow_half_day: 1, count_day_as: 1, show_entitlement_to_employee: 1 },
  next: [annual, unpaid],
}

export const hospital: Policy = {
  id: 7,
  name: 'Hospitalisation Leave',
  code: 'SL',
  days: 60,
  rules: {
    required_attachment: 1,
    is_limit: 1,
    has_limit: 1,
    show_limit_to_employee: 0,
    show_entitlement_to_employee: 1,
  },
}

const marriage: Policy = {
  id: 8,
  name: 'Marriage Leave',
  code: 'GL',
  days: 3,
  rules: { count_day_as: 1, consecutive_days: 3, show_entitlement_to_employee: 1 },
}

const parental: Policy = {
  id: 9,
  name: 'Parental Leave',
  code: 'GL',
  days: 14,
  rules: { consecutive_days: 14, show_entitlement_to_employee: 1 },
}

export const study: Policy = {
  id: 10,
  name: 'Study Leave',
  code: 'GL',
  days: 5,
  rules: { allow_half_day: 1, count_day_as: 1, leave_count: 2, show_entitlement_to_employee: 1 },
  notice: 14,
}

const longService: Policy = {
  id: 11,
  name: 'Long Service Leave',
  code: 'GL',
  days: (service) => (service < 10 ? 0 : 5),
  rules: { count_day_as: 1, show_entitlement_to_employee: 1 },
}

export const compassionate: Policy = {
  id: 22,
  name: 'Compassionate Leave',
  code: 'GL',
  days: 3,
  rules: { count_day_as: 1, leave_count: 3 },
}

const special: Policy = {
  id: 21,
  name: 'Special Leave',
  code: 'GL',
  days: 7,
  rules: { count_day_as: 1, show_entitlement_to_employee: 1 },
  parts: [
    compassionate,
    { id: 23, name: 'Disaster Relief Leave', code: 'GL', days: 2, rules: { count_day_as: 1, leave_count: 2 } },
    {
      id: 24,
      name: 'Volunteer Leave',
      code: 'GL',
      days: 1,
      rules: { allow_half_day: 1, count_day_as: 1, leave_count: 1 },
    },
  ],
}

/** Not leave: who worked on a day off asks for the day back. Its days are how much a year may bring. */
export const replacement: Policy = {
  id: 31,
  name: 'Replacement Credit',
  code: 'RC',
  days: 10,
  rules: { allow_half_day: 1, has_limit: 1, show_entitlement_to_employee: 1 },
}

/** The days that such requests brought, which annual leave uses up first. */
export const credit: Policy = { id: 32, name: 'Replacement credits', code: 'RC', days: 0, rules: {} }

/** As employees see them. The home shows the first two that are leave. */
export const POLICIES = [
  annual,
  replacement,
  medical,
  emergency,
  timeOff,
  special,
  family,
  marriage,
  parental,
  study,
  hospital,
  longService,
  unpaid,
]

export const everyPolicy = POLICIES.flatMap((policy) => [policy, ...(policy.parts ?? [])])

/** The special policy that a kind of leave belongs to. */
export const groupOf = (policy: Policy) => POLICIES.find(({ parts }) => parts?.includes(policy))
