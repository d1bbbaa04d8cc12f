/*
 * Calls the check-in routes on a test server and compares the replies with what the seed must
 * produce. Small helpers wrap one route each, and the tests chain them as a page would: sign in,
 * load, post, load again. The expected numbers depend on the seed's 20 and 10 days and on Aina
 * having no entry for today.
 */
import { now } from '../../clock'
import { testServer } from '../../testServer'

/**
 * The tests need the seeded state afresh: the second posts an entry for Aina, while the third and
 * fourth count on her having none today.
 */
const { call, signIn } = testServer()

const DAILY = 1
const STAND_UP = 2
const CLOSED = 3

interface Entry {
  question_id: number
  employee: { name: string }
  allow_edit: boolean
  answers: { title: string; type: string; answers: { question: string; answer: string | null }[] }[]
}

interface Day {
  check_in_date: string
  details: Entry[]
}

const load = async (token: string, checkin: number, page = 1) =>
  (await call(`GET v1/status-checkin/checkins/${checkin}?page=${page}`, { token })).data.checkedInsByDates
const post = (token: string, checkin: number, body: object) =>
  call(`POST v1/status-checkin/checkins?setting_id=${checkin}`, { token, body })
/**
 * The default lets a caller pass an id that may be undefined, as own[1]?.question_id is to the
 * type checker.
 */
const loadEntry = (token: string, entry = 0) =>
  call(`GET v1/status-checkin/get-checkin-answer?question_id=${entry}`, { token })
const change = (token: string, checkin: number, entry: number, body: object) =>
  call(`PUT v1/status-checkin/checkins/${checkin}?question_id=${entry}`, { token, body })

/**
 * A key is the question's id followed by _answer. Plant comes before Office, against the order of
 * the options, so a test can tell which order a reply uses.
 */
const ANSWERS = { '11_answer': ['Fine'], '12_answer': ['Plant', 'Office'], '13_answer': ['<div>Hello</div>'] }

/**
 * Today comes first, and the dates have no dashes, as in check_in_date.
 */
const lastDays = (count: number) =>
  Array.from({ length: count }, (_, days) => now().subtract(days, 'days').format('YYYYMMDD'))

test('every day comes once, in pages, in a list or by its date', async () => {
  const token = await signIn('aina')
  const pages = [await load(token, DAILY), await load(token, DAILY, 2), await load(token, DAILY, 3)]
  // The pages hold 7, 7 and 6 days. No day is missing, because the seed's writers with an even
  // index answer on even days and the others on odd ones.
  expect(pages.flatMap(({ data }) => data.map((day: Day) => day.check_in_date))).toEqual(lastDays(20))
  expect(pages.map(({ next_page_url }) => !!next_page_url)).toEqual([true, true, false])

  const keyed = [await load(token, STAND_UP), await load(token, STAND_UP, 2)]
  // Both sides are sorted because an object lists keys that look like whole numbers in ascending
  // order, whatever order they were added in.
  expect(keyed.flatMap(({ data }) => Object.keys(data)).sort()).toEqual(lastDays(10).sort())
  expect(keyed.map(({ next_page_url }) => !!next_page_url)).toEqual([true, false])
})

test('an entry stands under today for everybody, and only its author changes it', async () => {
  const [aina, farid] = [await signIn('aina'), await signIn('farid')]
  // Others have already answered today in the seed, so this also checks that a new entry comes
  // before theirs.
  const newest = async (token: string): Promise<Entry> => (await load(token, DAILY)).data[0].details[0]
  expect((await post(aina, DAILY, ANSWERS)).status).toBe(200)
  const { question_id: id, ...entry } = await newest(aina)
  expect(entry).toMatchObject({ employee: { name: 'Nur Aina binti Rahman' }, allow_edit: true })
  expect(entry.answers.map(({ answers }) => answers.map(({ answer }) => answer))).toEqual([
    [null, 'Fine', null],
    ['Office', 'Plant', null, null],
    ['<div>Hello</div>'],
  ])
  expect(await newest(farid)).toMatchObject({ question_id: id, allow_edit: false })
  // Farid is asked by this check-in too, so the 404 comes from findEditable: the entry isn't his.
  expect((await loadEntry(farid, id)).status).toBe(404)
  expect((await change(farid, DAILY, id, ANSWERS)).status).toBe(404)

  expect((await post(aina, DAILY, ANSWERS)).message).toContain('You have answered this check-in today.')
  expect((await change(aina, DAILY, id, { ...ANSWERS, '11_answer': ['Great'] })).status).toBe(200)
  const { data } = await loadEntry(aina, id)
  // Here the value comes back in the order it was sent, without the nulls that fill up a choice in
  // the list by day.
  expect(data.map(({ value }: { value: string[] }) => value)).toEqual([
    ['Great'],
    ['Plant', 'Office'],
    ['<div>Hello</div>'],
  ])
})

test('one corrects what one wrote within three days', async () => {
  const token = await signIn('aina')
  const days: Day[] = (await load(token, DAILY)).data
  const own = days.flatMap(({ details }) => details.filter(({ employee }) => employee.name.startsWith('Nur Aina')))
  // The first page covers today and the six days before. Aina has nothing for today, so her six
  // entries are one to six days old, and the two youngest can be changed.
  expect(own.map(({ allow_edit }) => allow_edit)).toEqual([true, true, false, false, false, false])
  expect((await loadEntry(token, own[1]?.question_id)).status).toBe(200)
  expect((await loadEntry(token, own[2]?.question_id)).message).toBe('This entry can no longer be changed.')
})

test('a refused entry says why and is not kept', async () => {
  const token = await signIn('aina')
  const before = await load(token, DAILY)
  const picture = ['<div><img src="/pages/pictures/logo.png"></div>']
  // Each case spoils one answer and leaves the other two valid, so the refusal can only be about
  // that one. Markup with nothing but blanks counts as no answer, yet a picture without words is
  // accepted at the end.
  const cases: [answers: object, refusal: string][] = [
    [{ '11_answer': undefined }, 'Please answer "How do you feel?"'],
    [{ '12_answer': [] }, 'Please answer "Where do you work today?"'],
    [{ '11_answer': ['Fine', 'Great'] }, `This can't be an answer to "How do you feel?"`],
    [{ '12_answer': ['Office', 'Moon'] }, `This can't be an answer to "Where do you work today?"`],
    [{ '13_answer': ['<div>&nbsp;<br></div>'] }, `This can't be an answer to "What is on your mind?"`],
  ]
  for (const [answers, message] of cases) {
    expect(await post(token, DAILY, { ...ANSWERS, ...answers })).toMatchObject({ status: 400, message })
  }
  // Aina is asked by the closed check-in and the answer is a valid option, so what refuses her is
  // that it is closed.
  expect((await post(token, CLOSED, { '31_answer': ['Yes'] })).message).toBe('This check-in is closed.')
  expect(await load(token, DAILY)).toEqual(before)
  // This would be refused as a second answer today if one of the failed attempts had been kept.
  expect((await post(token, DAILY, { ...ANSWERS, '13_answer': picture })).status).toBe(200)
})

test('a check-in is for those whom it asks', async () => {
  const titles = async (username: string) => {
    const { data } = await call('GET v1/status-checkin/checkins', { token: await signIn(username) })
    return data.map(({ title, status }: Record<string, unknown>) => [title, status])
  }
  const [daily, standUp, closed] = [
    ['How are you today?', 1],
    ['Marketing stand-up', 1],
    ['Moving to level 3', 0],
  ]
  expect(await titles('aina')).toEqual([daily, standUp, closed])
  // Mei shares Aina's employer but not her department, so the stand-up is missing from her list
  // and a direct call for it gives 404.
  expect(await titles('mei')).toEqual([daily, closed])
  expect(await titles('lina')).toEqual([])
  expect((await call(`GET v1/status-checkin/checkins/${STAND_UP}`, { token: await signIn('mei') })).status).toBe(404)
})
