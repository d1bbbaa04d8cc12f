/*
 * Pins the rules and their order: "Abc1!xy" has every kind of character but only seven in all, and
 * "Abcdef1." fails because a dot isn't among the accepted signs.
 */
import { passwordFault } from './passwordFault'

it.each([
  ['Abc1!xy', 'Abc1!xy', 'min_length'],
  ['Abcdef1.', 'Abcdef1.', 'alphanumeric'],
  ['abcdef1_', 'abcdef1_', 'alphanumeric'],
  ['ABCDEF1_', 'ABCDEF1_', 'alphanumeric'],
  ['Abcdefg_', 'Abcdefg_', 'alphanumeric'],
  ['ÄÖÜabc1_', 'ÄÖÜabc1_', 'alphanumeric'],
  ['Abcdef1_', 'Abcdef1-', 'not_match'],
  ['Abcdef1_', 'Abcdef1_', null],
  ['Pass word-1', 'Pass word-1', null],
])('%s, retyped %s: %s', (password, retyped, fault) => {
  expect(passwordFault(password, retyped)).toBe(fault)
})
