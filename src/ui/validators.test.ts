/*
 * Runs each validator over a row of texts it must accept and a row it must refuse, so a new case
 * is one more string in the table.
 */
import { validateEmail, validateName, validatePrice } from './validators'

const cases: [check: (text?: string) => boolean, accepted: string[], refused: (string | undefined)[]][] = [
  [
    validateEmail,
    ['mei.ling@office.info', '"mei ling"@a.co', 'aina@[10.0.0.1]', 'a+b@sub-domain.example.my'],
    [
      undefined,
      '',
      'aina',
      '@office.my',
      'aina.@office.my',
      'a..b@office.my',
      'a b@office.my',
      'a@office.m',
      'a@b@c.my',
    ],
  ],
  [
    validateName,
    ['Siti A. Rahman', "D'Silva", 'José  Núñez', 'Anak/Lelaki', '-'],
    ['', '.Siti', ' Siti', 'Siti 2', 'a@b'],
  ],
  [validatePrice, ['0', '007', '12.5', '12.50'], ['', '12.', '.5', '12.505', '12.50.50', '1,200', '-3', '12\n']],
]

it.each(cases)('%p', (check, accepted, refused) => {
  // Keeping only the misjudged texts makes a failure print them, where a bare boolean would not.
  expect(accepted.filter((text) => !check(text))).toEqual([])
  expect(refused.filter((text) => check(text))).toEqual([])
})
