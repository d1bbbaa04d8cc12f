/*
 * Checks which parts each day of a leave offers, for a table of policies and days. Each row is
 * turned into days and a calendar made by hand, and the choices are written back as words. Every
 * row runs twice, with parts that can be changed and with fixed ones.
 */
import { type DayPart, leaveDay } from '../LeaveDay'
import { leavePolicy } from '../LeavePolicy'
import { leaveTerms } from '../leaveTerms'
import { halfDayChoices } from './halfDayChoices'

const TODAY = '2024-03-04'
/**
 * The position of a name is the value of its part, for reading with `indexOf` as well as for
 * writing.
 */
const names = ['Full', 'AM', 'PM']
const help = [leavePolicy({})]

// A day is written as what is free of it, and what was entered: "Full AM".
test.each<[string, object, string[], string[] | null]>([
  ['whole days alone are given', {}, ['Full Full'], null],
  ['halves are given', { allow_half_day: 1 }, ['Full Full', 'Full PM'], ['AM, PM, Full', 'AM, PM, Full']],
  ['it is credit', { is_replacement_policy: 1 }, ['Full Full'], ['AM, PM, Full']],
  ['others might help', { allow_half_day: 1, balance: 1, subLeaves: help }, ['Full Full'], ['AM, PM, Full']],
  ['others help', { allow_half_day: 1, balance: 1, subLeaves: help }, ['Full Full', 'Full Full'], null],
  ['only one half is free', { allow_half_day: 1 }, ['PM PM', 'Full Full'], ['PM', 'AM, PM, Full']],
  ['… of whole days', {}, ['PM PM'], null],
  ['… of whole days, and needs its times', { required_time: 1 }, ['PM PM', 'Full Full'], ['PM', 'Full']],
  ['halves were given when it was entered', {}, ['Full AM', 'Full Full'], ['AM, Full', 'Full']],
])('the parts to choose from when %s', (_, rules, written, expected) => {
  // "Full PM" becomes [0, 2]: all of the day is free, the afternoon was entered.
  const parts = written.map((day) => day.split(' ').map((name) => names.indexOf(name) as DayPart))
  const days = parts.map(([, time_type], index) => leaveDay({ date: `2024-03-0${index + 1}`, time_type }))
  const policy = leavePolicy(rules)
  const leave = {
    policy,
    terms: leaveTerms(policy, days, TODAY),
    days,
    // The last digit of the date leads back to the row: 2024-03-02 reads `parts[1]`. This holds
    // for up to nine days.
    calendar: (date: string) => ({ time_type: parts[Number(date.slice(-1)) - 1]?.[0] }),
  }
  const write = (arePartsFixed: boolean) =>
    halfDayChoices({ ...leave, arePartsFixed })?.map((day) => day.parts.map((part) => names[part]).join(', ')) ?? null
  expect(write(false)).toEqual(expected)
  // Where nothing can be changed, each day shows what it is.
  expect(write(true)).toEqual(expected && written.map((day) => day.split(' ')[1]))
})
