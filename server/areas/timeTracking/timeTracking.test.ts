/*
 * Plays the part of the application against one test server, and checks both what it answers and
 * which sessions it keeps. Nearly every request goes through `call` with the token of whoever
 * signed in; only the roster pages are fetched by address and cookie. The tests share the server's
 * records, so each has to leave people in a state that the later ones can start from: aina, for
 * one, is clocked out again before she enters a shift in the last test.
 */
import { now } from '../../clock'
import { testServer } from '../../testServer'

const server = testServer()
const { call, signIn, person } = server

const SHEET = 'v1/timetracker/timesheet'
const ZONE = 'curr_timezone=Asia/Kuala_Lumpur'
/**
 * The position around which teams 2, 4 and 6 measure their distance, repeated here. It has to stay
 * equal to theirs, or the cases with `away` test other distances than they say.
 */
const OFFICE = { latitude: 3.1, longitude: 101.64 }
/** In kilometres to the north of the office. */
const away = (distance: number) => ({ ...OFFICE, latitude: OFFICE.latitude + distance / 111.19493 })
/**
 * What a step says of its whereabouts unless a case says more. `step` spreads the case's fields
 * after it, so they win.
 */
const NOWHERE = { ip_address: '', latitude: '', longitude: '' }

const step = (token: string, process_flag: number, body: object) =>
  call(`POST ${SHEET}?${ZONE}`, { token, body: { process_flag, ...NOWHERE, ...body } })
const load = async (token: string) => (await call(`GET ${SHEET}?${ZONE}`, { token })).data
/**
 * The history is given only to the owner of the employment number, so the number is looked up by
 * the token. The zone travels in the body here, not in the address.
 */
async function loadDays(token: string, start: string, end: string, curr_timezone = 'Asia/Kuala_Lumpur') {
  const employment_info_id = server.company.people.find((one) => one.token === token)?.employmentId
  const body = { start, end, curr_timezone, employment_info_id }
  return (await call('POST v1/timetracker/timesheet-history', { token, body })).data
}
/**
 * A new list on each call, so its length has to be read again after a step.
 */
const sessionsOf = (username: string) =>
  server.company.timeTracking.sessions.filter((session) => session.person === person(username))

test('people clock in where their team works, by its code where it has one', async () => {
  const token = await signIn('aina')
  const wifi = { ip_address: '10.0.0.7' }
  // A case without a third entry must succeed. Team 2 allows 1 km: 1.0004 passes and 1.0006
  // doesn't, which fits a distance rounded to whole metres. Team 4 wants both network and range,
  // so each is tried without the other. Team 11 is rostered and 21 belongs to another company, yet
  // both get the same answer.
  const cases: [team: number, fields: object, refusal?: string][] = [
    [1, {}],
    [2, {}, 'not within range'],
    [2, away(1.0004)],
    [2, away(1.0006), 'not within range'],
    [3, OFFICE, 'not in the network'],
    [3, wifi],
    [4, OFFICE, 'not in the network'],
    [4, { ...wifi, ...away(0.6) }, 'not within range'],
    [4, { ...wifi, ...away(0.4) }],
    [5, { check_in_data: 'CEF-COLD-6' }, 'not the QR code'],
    [5, { check_in_data: 'CEF-GATE-5' }],
    [11, {}, 'choose one of your teams'],
    [21, {}, 'choose one of your teams'],
  ]
  for (const [team_id, fields, refusal] of cases) {
    const before = sessionsOf('aina').length
    const { message } = await step(token, 1, { team_id, ...fields })
    // The case is compared along with the message, so that a failure shows which one it was.
    expect([team_id, fields, message]).toEqual([team_id, fields, expect.stringContaining(refusal ?? 'Success')])
    expect(sessionsOf('aina')).toHaveLength(refusal ? before : before + 1)
    // Takes the new session, the last in the list, off again. Otherwise the next case would meet
    // somebody who is already clocked in.
    if (!refusal) server.company.timeTracking.sessions.pop()
  }
})

test('a session goes its way, and a step that arrives twice counts twice', async () => {
  const token = await signIn('aina')
  const team = { team_id: '7' }
  // Each case starts from where the one before left the session, so their order matters. The break
  // is started twice and both steps are accepted, but one end of it is enough to go on. Project 12
  // is not among those of team 7, while 13 is.
  const cases: [flag: number, fields: object, refusal?: string][] = [
    [1, team],
    [1, { team_id: 1 }, 'already clocked in'],
    [3, team, 'not on a break'],
    [2, { team_id: 1 }, 'clocked in to Client visits'],
    [2, team],
    [2, team],
    [4, { ...team, description: 'Calls' }, 'on a break'],
    [3, team],
    [4, { ...team, description: ' ' }, 'describe'],
    [4, { ...team, description: 'Calls', company_project_id: 12 }, 'does not belong'],
    [4, { ...team, description: 'Calls', company_project_id: 13 }],
    [2, team, 'only while you work'],
  ]
  for (const [flag, fields, refusal] of cases) {
    const { message } = await step(token, flag, fields)
    expect([flag, fields, message]).toEqual([flag, fields, expect.stringContaining(refusal ?? 'Success')])
  }
  const sheet = await load(token)
  // Team 7 gets the numbers of its sheet as text, hence the conversion.
  expect(Number(sheet.is_clock_in)).toBe(0)
  // Just the five accepted steps; the refused ones left no trace.
  expect(sheet.summary.map((entry: { status_code: number }) => entry.status_code)).toEqual([1, 2, 2, 3, 4])
  expect(sheet.summary.at(-1)).toMatchObject({
    status: 'Clocked Out',
    date: now().format('YYYY-MM-DD'),
    time: expect.stringMatching(/^\d\d:\d\d:\d\d$/),
    description: 'Calls',
    project_name: 'Road show',
  })
})

test('sessions are logged and corrected as long as they may be', async () => {
  const token = await signIn('aina')
  const day = now().subtract(1, 'day').format('YYYY-MM-DD')
  // Ninety minutes of yesterday, valid as they stand. Each case below replaces only the field that
  // it is about.
  const work = {
    timesheet_team_setting_id: 7,
    start: `${day} 06:00:00`,
    end: `${day} 07:30:00`,
    description: 'Call with Perth',
    company_project_id: 0,
    curr_timezone: 'Asia/Kuala_Lumpur',
  }
  const manual = 'v1/timetracker/manual-timesheet/'
  // The numbers are looked up before the first request, so that sessions which the cases log can't
  // be picked by mistake.
  const find = (test: (session: ReturnType<typeof sessionsOf>[number]) => boolean) => sessionsOf('aina').find(test)?.id
  const isLogged = ({ steps }: { steps: object[] }) => steps.length === 0
  const clocked = find((session) => !isLogged(session) && !!session.isOpen)
  const logged = find((session) => isLogged(session) && !!session.isOpen)
  const minute = now().add(1, 'minute').format('YYYY-MM-DD HH:mm:ss')

  // Without a number at its end the path logs a new session, with one it corrects that session.
  // The text of 190 letters has a space on either side and is still saved, so the limit counts
  // what is left after trimming. A logged session that doesn't say whether it is open may be
  // changed. A session of somebody else is answered as if there were none.
  const cases: [path: string, fields: object, message: string][] = [
    [manual, {}, 'saved'],
    [manual, { timesheet_team_setting_id: null }, 'choose one of your teams'],
    [manual, { end: work.start }, 'must lie after'],
    [manual, { end: minute }, 'lies ahead'],
    [manual, { start: `${day} 24:00:00` }, 'from when until when'],
    [manual, { description: ' ' }, 'describe'],
    [manual, { description: ` ${'x'.repeat(190)} ` }, 'saved'],
    [manual, { description: 'x'.repeat(191) }, 'too long'],
    [`${manual}${logged}`, {}, 'changed'],
    [`${manual}${clocked}`, {}, 'were clocked'],
    [`${manual}${find((session) => isLogged(session) && session.isOpen === false)}`, {}, 'no longer'],
    [`${manual}${find((session) => isLogged(session) && session.isOpen === undefined)}`, {}, 'changed'],
    [`${SHEET}/${clocked}`, {}, 'changed'],
    [`${SHEET}/${find((session) => !isLogged(session) && !session.isOpen)}`, {}, 'no longer'],
    [`${SHEET}/${server.company.timeTracking.sessions.find((one) => one.person === person('farid'))?.id}`, {}, 'exist'],
  ]
  for (const [path, fields, message] of cases) {
    // The text may stand in the data or in the message, so both are searched.
    const { data, message: heading } = await call(`POST ${path}`, { token, body: { ...work, ...fields } })
    expect([path, fields, `${data} ${heading}`]).toEqual([path, fields, expect.stringContaining(message)])
  }
  const [{ clock_in_list }] = await loadDays(token, day, day)
  expect(clock_in_list).toContainEqual(
    expect.objectContaining({ start_date: day, start_time: '06:00:00', end_time: '07:30:00', duration: '01:30:00' }),
  )
  // By the clocks of London the same work began the evening before.
  const before = now().subtract(2, 'day').format('YYYY-MM-DD')
  // 06:00 in Kuala Lumpur is 22:00 in London, or 23:00 in summer. In summer the work ends at 00:30
  // of the next day, but all of it still counts for the day on which it began.
  const [inLondon] = await loadDays(token, before, before, 'Europe/London')
  expect(inLondon.clock_in_list).toContainEqual(expect.objectContaining({ start_date: before, duration: '01:30:00' }))
})

test('who works past a shift may claim overtime, on which the manager decides', async () => {
  const end = async (username: string, applyOT: boolean) => {
    const token = await signIn(username)
    const sheet = await load(token)
    // The shift is taken from the sheet, as a clock-out has to name the one that is running.
    const shift = { rostering_shift_time_id: sheet.clock_in_shift_time_id, rostering_team_id: sheet.clock_in_team_id }
    return (await step(token, 4, { ...shift, applyOT, ot_description: 'A late lorry' })).message
  }
  // The refused claim must leave rosnah clocked in, or her second attempt couldn't succeed.
  expect(await end('rosnah', true)).toContain('no overtime')
  expect([await end('rosnah', false), await end('bijay', true)]).toEqual(['Success', 'Success'])

  const list = 'v1/rostering/overtime-claim-requests'
  const token = await signIn('chinwah')
  const claims = async () => (await call(`GET ${list}?${ZONE}`, { token })).data
  const [claim, ...others] = await claims()
  expect(others).toEqual([])
  // 40 minutes over in 8 hours 40 leave a shift of eight hours. The seconds stay open, because the
  // clock runs on during the test.
  expect(claim).toMatchObject({
    request_by: person('bijay').name,
    ot_hour: expect.stringMatching(/^00:40:/),
    total_hour: expect.stringMatching(/^08:40:/),
    clock_out_time: expect.stringMatching(/^\d\d:\d\d:\d\d [AP]M$/),
    description: 'A late lorry',
  })
  const decide = (by: string) =>
    call(`POST ${list}/approve-reject/${claim.id}`, { token: by, body: { is_approved: 1 } })
  // For farid the claim doesn't exist. His attempt must not decide it, since the manager's
  // approval comes next and has to work.
  expect((await decide(await signIn('farid'))).status).toBe(404)
  expect((await decide(token)).data).toContain('was approved')
  expect((await decide(token)).message).toContain('does not wait')
  // An approved claim stays in the list and names who decided.
  expect(await claims()).toMatchObject([{ approved_by: person('chinwah').name }])
})

test('the pages with the rosters clock their visitor into a shift, and nobody else', async () => {
  const token = await signIn('aina')
  const { url } = (await call(`GET v1/rostering/rostering-sso?${ZONE}`, { token })).data
  // The cookie comes with the redirect itself. If `fetch` followed it, the headers would be those
  // of the next page.
  const cookie = (await fetch(url, { redirect: 'manual' })).headers.get('set-cookie') ?? ''
  const shift = server.company.timeTracking.shifts.find(
    ({ person: owner, start, end }) => owner === person('aina') && start <= Date.now() && Date.now() < end,
  )
  const body = new URLSearchParams({
    rostering_shift_time_id: `${shift?.id}`,
    rostering_team_id: `${shift?.team.id}`,
  })
  const clockIn = async (headers: Record<string, string>) =>
    (await (await fetch(`${server.address}pages/rostering/clock-in`, { method: 'POST', body, headers })).json()).status
  // The attempt without the cookie goes first, while nobody is clocked in. The status is read from
  // the JSON of the answer.
  expect([await clockIn({}), await clockIn({ cookie })]).toEqual([401, 200])
  const sheet = await load(token)
  expect([sheet.is_clock_in, sheet.clock_in_type, sheet.clock_in_shift_time_id].map(Number)).toEqual([1, 2, shift?.id])
})
