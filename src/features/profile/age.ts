import dayjs from 'dayjs'

/** Years since a birthday, on a day. Both are dates such as "2024-03-01". */
export const fullYears = (birthday: string, today: string): number => dayjs(today).diff(birthday, 'year')

/** "34 Y, 2 M and 5 D" */
export function ageText(birthday: string, today: string): string {
  const years = fullYears(birthday, today)
  const lastBirthday = dayjs(birthday).add(years, 'year')
  const months = dayjs(today).diff(lastBirthday, 'month')
  const days = dayjs(today).diff(lastBirthday.add(months, 'month'), 'day')
  return `${years} Y, ${months} M and ${days} D`
}
