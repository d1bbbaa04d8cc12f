import dayjs from 'dayjs'

import { Translator } from '../texts/translator'
import { weekdayOf, writeInWords } from './calendarDates'

afterEach(() => {
  Translator.locale = 'en'
})

it('writes a date in the language of the application, and leaves all others as they are', () => {
  const names = (locale: string) => {
    Translator.locale = locale
    return [writeInWords('2024-03-01', 'dddd D MMMM'), weekdayOf('2024-03-01'), dayjs('2024-03-01').format('D MMM')]
  }
  expect(names('ms-MY')).toEqual(['Jumaat 1 Mac', 'Jum', '1 Mar'])
  expect(names('en-MY')).toEqual(['Friday 1 March', 'Fri', '1 Mar'])
  expect(writeInWords('', 'dddd D MMMM')).toBe('')
})
