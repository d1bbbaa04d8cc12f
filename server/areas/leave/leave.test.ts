/*
 * Sends leave requests through the routes of a test server and checks the replies, and looks into
 * the company's data where a reply doesn't tell enough. Days are counted from the first Monday of
 * a month, so that weekdays stay the same whichever year the tests run in. Some tests begin with
 * clear and bring their own requests, while the others rely on the sample requests and their
 * numbers. The tests count on testServer to bring the sample data back, since later ones look for
 * requests that earlier ones cleared away.
 */
import dayjs from 'dayjs'

import { now } from '../../clock'
import { approvalId } from '../../requests/approvals'
import { testServer } from '../../testServer'

const server = testServer()
const { call, signIn, person } = server

const LEAVES = 'v1/users/leaves'
const POLICIES = { annual: 1, medical: 2, emergency: 3, timeOff: 4, unpaid: 5, hospital: 7, marriage: 8, study: 10 }
/**
 * Work on days off is applied for at a route of its own, with its own name for the policy number,
 * which is why apply treats this one apart.
 */
const CREDIT = 31
const CERTIFICATE = { name: 'certificate.pdf', content: Buffer.from('ill').toString('base64') }

const dayAfter = (first: string, days: number) => dayjs(first).add(days, 'days').format('YYYY-MM-DD')

function firstMonday(year: number, month: number): string {
  const first = dayjs(new Date(year, month - 1))
  // The remainder keeps a Monday where it is: for Monday (8 - 1) % 7 = 0, for Sunday (8 - 0) % 7 =
  // 1, for Tuesday (8 - 2) % 7 = 6.
  return first.add((8 - first.day()) % 7, 'days').format('YYYY-MM-DD')
}

/**
 * Applies for days counted from a Monday, such as "3 4a 5p": "a" means the morning, "p" the afternoon. One like "4-" is passed
 * over.
 */
function apply(token: string, policy: number, monday: string, days: string, more?: object) {
  // parseInt stops at the first character that isn't a digit, so "10p" gives 10. A minus in front
  // counts backwards from the Monday, and only one at the end means passed over.
  const details = days.split(' ').map((day) => ({
    date: dayAfter(monday, parseInt(day, 10)),
    time_type: day.endsWith('a') ? 1 : day.endsWith('p') ? 2 : 0,
    leave_type: day.endsWith('-') ? 'Full Day' : undefined,
  }))
  // A description and a certificate are sent by default, so that policies which insist on them
  // don't get in the way. What a test passes comes last and replaces these, even the days.
  const body = { details, description: 'Away', attachments: [CERTIFICATE], ...more }
  return policy === CREDIT
    ? call(`POST ${LEAVES}/replacement/apply?`, {
        token,
        body: { ...body, company_leave_replacement_policy_id: policy },
      })
    : call(`POST ${LEAVES}/apply?`, { token, body: { ...body, company_leave_policy_id: policy } })
}

/** The number of the request that was sent last. */
const sentId = () => server.company.leave.requests.at(-1)?.id ?? 0

/**
 * Policy 1 is the annual leave, and the balance is that of the current year.
 */
const balanceOf = async (token: string) => (await call(`GET ${LEAVES}/balances/1?`, { token })).data.balance

/** No leave and no holidays: whatever a test finds, it brought itself. */
function clear() {
  // The lists are replaced inside the leave object that the server goes on using.
  Object.assign(server.company.leave, { requests: [], holidays: [], incomplete: [] })
}

test('leave is counted by working week, holidays, and what is taken', async () => {
  clear()
  // From this Monday 5 and 6 are a weekend, 7 is the holiday and 9 is a Wednesday. March of next
  // year is always still to come.
  const monday = firstMonday(now().year() + 1, 3)
  server.company.leave.holidays.push({ date: dayAfter(monday, 7), name: 'Founders Day' })
  const tokens = { aina: await signIn('aina'), amirul: await signIn('amirul') }
  // Later on, a Wednesday and the morning after it are gone.
  await apply(tokens.aina, POLICIES.annual, monday, '9 10a')

  // In the first case 5 and 6 fall on the weekend and 7 on the holiday, so 3, 4 and 8 remain. In
  // the third the taken day 9 is only passed over and drops out without a refusal. Hospital leave
  // counts days off as well, and credit counts nothing else. The second person works on Saturday
  // mornings, so day 5 shrinks to "5a" for leave and to "5p" for credit.
  const cases: [who: keyof typeof tokens, policy: number, asked: string, counted: string, days: number][] = [
    ['aina', POLICIES.annual, '3 4 5 6 7 8', '3 4 8', 3],
    ['aina', POLICIES.annual, '8 10p 11', '8 10p 11', 2.5],
    ['aina', POLICIES.annual, '3 4- 5- 6- 7- 8 9- 10p', '3 4 8 10p', 3.5],
    ['aina', POLICIES.annual, '1a', '1a', 0.5],
    ['aina', POLICIES.hospital, '6 7 8 10p 11', '6 7 8 10p 11', 4.5],
    ['aina', POLICIES.marriage, '4 5 6 7 8 10p', '4 8 10p', 2.5],
    ['aina', CREDIT, '4 5 6 7 8', '5 6 7', 3],
    ['amirul', POLICIES.annual, '4 5 6', '4 5a', 1.5],
    ['amirul', POLICIES.hospital, '4 5 6', '4 5 6', 3],
    ['amirul', CREDIT, '5 6', '5p 6', 1.5],
  ]
  for (const [who, policy, asked, counted, days] of cases) {
    // A copy is needed, because applying adds to the list itself. Putting it back after each case
    // keeps the cases from taking each other's days.
    const before = [...server.company.leave.requests]
    const token = tokens[who]
    await apply(token, policy, monday, asked)
    const record = (await call(`GET ${LEAVES}/requests/${sentId()}`, { token })).data
    // Turns the record back into the notation of the cases: the distance from the Monday, then "a"
    // or "p" for a half.
    const found = record.details.map(
      (day: { taken_date: string; time_type: 0 | 1 | 2 }) =>
        `${dayjs(day.taken_date).diff(monday, 'days')}${['', 'a', 'p'][day.time_type]}`,
    )
    expect([who, policy, found.join(' '), record.total_taken_days]).toEqual([who, policy, counted, days])
    server.company.leave.requests = before
  }
})

test('a refused application says why and changes nothing', async () => {
  clear()
  const monday = firstMonday(now().year() + 1, 3)
  const token = await signIn('aina')
  // The only request that succeeds here. It occupies Tuesday morning, which the two cases with
  // "already asked for" run into.
  await apply(token, POLICIES.annual, monday, '1a')
  const known = [...server.company.leave.requests]
  // Replaces the days that apply builds, since those carry no times.
  const half = (start_time: string, end_time: string) => ({
    details: [{ date: monday, time_type: 1, start_time, end_time }],
  })

  // Day -98 is a Monday in November of this year, so together with day 0 the request spans two
  // years. Day -994 lies in the year before last, ahead of the earliest day allowed. Day 2 is a
  // working Wednesday, on which no credit can be earned. The times with seconds fail by their
  // form, the other two because the end isn't after the start.
  const cases: [policy: number, days: string, reason: string, more?: object][] = [
    [POLICIES.annual, '5 6', 'None of these days can be taken'],
    [POLICIES.annual, '1a', 'You already asked for'],
    [POLICIES.annual, '0 1 2', 'You already asked for'],
    [POLICIES.annual, '5a', 'does not count'],
    [POLICIES.annual, '0', 'Please choose the days', { details: [{ date: '2026-02-30', time_type: 0 }] }],
    [POLICIES.annual, '-98 0', 'of its own for each year'],
    [POLICIES.annual, '-994', 'can be taken from'],
    [POLICIES.medical, '2', 'needs an attachment', { attachments: [] }],
    [POLICIES.emergency, '2', 'needs a description', { description: ' ' }],
    [POLICIES.emergency, '7 8 9 10', 'You have only 3 days of Emergency Leave left'],
    [POLICIES.timeOff, '0a', 'from when until when', half('09:00', '09:00')],
    [POLICIES.timeOff, '0a', 'from when until when', half('16:00', '14:00')],
    [POLICIES.timeOff, '0a', 'from when until when', half('09:00:00', '12:00:00')],
    [POLICIES.unpaid, '2a', 'taken in whole days'],
    [POLICIES.marriage, '2 3', 'always 3 days in a row'],
    [POLICIES.study, '7 8 9', 'at most 2 days'],
    [CREDIT, '2', 'None of these days'],
    [99, '2', 'does not exist'],
  ]
  for (const [policy, days, reason, more] of cases) {
    const reply = await apply(token, policy, monday, days, more)
    expect(reply).toMatchObject({ data: expect.stringContaining(reason) })
  }
  expect(server.company.leave.requests).toEqual(known)
  // The one file belongs to the request that went through, so a refused application leaves no
  // upload behind.
  expect(server.company.uploads).toHaveLength(1)
})

test('a request goes along its route, and the balance with it', async () => {
  clear()
  const danial = await signIn('danial')
  const joshua = await signIn('joshua')
  const farid = await signIn('farid')
  // It has to be this year, since balanceOf asks for the balance of the current one.
  const monday = firstMonday(now().year(), 6)
  const waiting = async (token: string) => {
    const list = await call(`GET ${LEAVES}/approval-requests?&withdetails=1&status[]=0&status[]=-4`, { token })
    return list.data.map((item: { is_editable: boolean; approval_pending: { name: string } }) => [
      item.is_editable,
      item.approval_pending.name,
    ])
  }
  const decide = (token: string, id: number | undefined, is_approved: number, remarks = '') =>
    call(`POST ${LEAVES}/approval-requests/${id}/approve-or-reject?`, { token, body: { is_approved, remarks } })
  const latest = (username: string) => server.company.inbox.find((notice) => notice.person === person(username))

  const full = await balanceOf(danial)
  await apply(danial, POLICIES.annual, monday, '0 1')
  const id = sentId()
  // Each approver's turn has a number of its own: the first belongs to the direct manager, the
  // second to the next one up.
  const [approval, second] = [approvalId({ id }), approvalId({ id }, 1)]
  expect(await balanceOf(danial)).toBe(full - 2)
  expect(latest('joshua')).toMatchObject({ link: `leave/3/${approval}`, title: 'Leave request from Danial' })
  expect([await waiting(joshua), await waiting(farid)]).toEqual([[[true, person('joshua').name]], []])

  // The second approver can't decide before the first has.
  expect((await decide(farid, second, 1)).status).not.toBe(200)
  await decide(joshua, approval, 1)
  expect(latest('farid')).toMatchObject({ link: `leave/3/${second}` })
  // The first approver still sees the request, but can't edit it any more, and it names the one it
  // waits for now.
  expect([await waiting(joshua), await waiting(farid)]).toEqual([
    [[false, person('farid').name]],
    [[true, person('farid').name]],
  ])
  // A remark of blanks doesn't count as a reason.
  expect((await decide(farid, second, 0, ' ')).data).toContain('why you reject')
  await decide(farid, second, 1)
  expect(latest('danial')).toMatchObject({ link: `leave/1/${id}`, title: 'Annual Leave approved' })
  expect((await decide(farid, second, 0, 'No')).data).toContain('does not wait')

  const cancel = () => call(`POST ${LEAVES}/requests/${id}/cancel?`, { token: danial, body: { remarks: 'Ill' } })
  const withdraw = (request: number) => call(`GET ${LEAVES}/requests/${request}/withdraw?`, { token: danial })
  await cancel()
  // Cancelling approved leave opens a request for cancellation, and the first withdrawal takes
  // back just that. The leave is then approved as before, so the second withdrawal is refused.
  expect((await withdraw(id)).status).toBe(200)
  expect((await withdraw(id)).data).toContain('cannot be withdrawn')
  await cancel()
  const cancellationFor = async (token: string) => (await call(`GET ${LEAVES}/approval-requests?`, { token })).data[0]
  const cancellation = await cancellationFor(joshua)
  expect(cancellation).toMatchObject({ is_editable: true, request_type: 2 })
  // The days stay taken while the cancellation waits, and come back only once both approvers have
  // agreed to it.
  expect(await balanceOf(danial)).toBe(full - 2)
  await decide(joshua, cancellation.company_approval_routing_request_id, 1)
  await decide(farid, (await cancellationFor(farid)).company_approval_routing_request_id, 1)
  expect(await balanceOf(danial)).toBe(full)

  await apply(danial, POLICIES.annual, monday, '0')
  await decide(joshua, approvalId({ id: sentId() }), 0, 'We need you')
  // The same Monday can be asked for again, because a rejected request no longer occupies it.
  await apply(danial, POLICIES.annual, monday, '0')
  await withdraw(sentId())
  expect([await balanceOf(danial), await waiting(joshua)]).toEqual([full, []])
  expect((await call(`GET ${LEAVES}/requests/withdrawn?`, { token: danial })).data).toMatchObject([
    { user_leave_request_id: sentId(), request_status: -2 },
  ])
})

test('days worked on days off, and then other policies, pay for what is beyond a balance', async () => {
  clear()
  const aina = await signIn('aina')
  const farid = await signIn('farid')
  const monday = firstMonday(now().year(), 6)
  const full = await balanceOf(aina)
  await apply(aina, CREDIT, monday, '5 6')
  // Credit that still waits for approval doesn't raise the balance.
  expect(await balanceOf(aina)).toBe(full)
  const ids = server.company.leave.requests.map((request) => approvalId(request))
  // The number 12345 belongs to no request. It is passed over as long as another one can be
  // approved, but when none can, the same call fails with 400.
  const bulk = { company_approval_routing_request_ids: [...ids, 12345] }
  const approve = () => call(`POST ${LEAVES}/approval-requests/bulk-approve?`, { token: farid, body: bulk })
  expect(await approve()).toMatchObject({ status: 200, total_approved: 1 })
  expect((await approve()).status).toBe(400)
  expect(await balanceOf(aina)).toBe(full + 2)

  const family = 6
  await apply(aina, family, monday, '0 1 2 3 4')
  // Before this request the balance was full + 2. The five days use up the credit of 2 and one day
  // of annual leave, and the other two come from the family leave itself.
  expect(await balanceOf(aina)).toBe(full - 1)
  const detail = (await call(`GET ${LEAVES}/balances/1?detailed_breakdown=1`, { token: aina })).data
  expect(detail).toMatchObject({ replacement_credit_balance: 0, balance: full - 1 })
  expect(detail.detailed_breakdown).toMatchObject([
    { type: 'entitlement', summary: { value: full } },
    { type: 'deduction', summary: { value: 1 } },
    { type: 'balance', summary: { value: full - 1 } },
  ])
})

test('only who was here last year brings days forward from it', async () => {
  clear()
  const broughtForward = async () => {
    const { data } = await call(`GET ${LEAVES}/balances/1?`, { token: await signIn('aina') })
    // The first row is the entitlement of the year, the second what was brought forward.
    return data.entitlement_details[1].entitled
  }
  // One day of service last year is enough for the full 5 days, whereas joining a day later brings
  // none.
  person('aina').joined = `${now().year() - 1}-12-31`
  expect(await broughtForward()).toBe(5)
  person('aina').joined = `${now().year()}-01-01`
  expect(await broughtForward()).toBe(0)
})

test('a day that was brought forward is taken once, in whichever year', async () => {
  clear()
  const aina = await signIn('aina')
  const take = async (year: number, days: number) => {
    // Lists working days and leaves out weekends: index 4 gives day 4, a Friday, and index 5 gives
    // 7, the Monday after.
    const working = Array.from({ length: days }, (_, index) => Math.floor(index / 5) * 7 + (index % 5))
    return (await apply(aina, POLICIES.annual, firstMonday(year, 6), working.join(' '))).data
  }
  const year = now().year()
  person('aina').joined = `${year - 10}-01-01`
  // This takes the whole balance, including the 5 days from last year.
  await take(year, await balanceOf(aina))
  // Last year had 18 days, of which this year already used 5, so 13 are left and a request for 14
  // is refused.
  expect(await take(year - 1, 14)).toContain('You have only 13 days')
  await take(year - 1, 13)
  expect(await balanceOf(aina)).toBe(0)
})

test('people see and decide only what is theirs, or what they stand in for', async () => {
  const aina = await signIn('aina')
  const farid = await signIn('farid')
  const mei = await signIn('mei')
  const kumar = await signIn('kumar')
  // Names the manager for whom somebody acts.
  const as = (username: string) => `pa_manager_employment_id=${person(username).employmentId}`
  const own = server.company.leave.requests.find((request) => request.person === person('mei') && request.status === 0)!
  const approve = { is_approved: 1 }

  // The order matters: the last case approves turn 504, which an earlier one still opens, and the
  // checks after the loop look at that approval.
  const cases: [expected: number, token: string, route: string, body?: object][] = [
    [200, aina, `GET ${LEAVES}/requests/4`],
    [404, farid, `GET ${LEAVES}/requests/4`],
    [200, farid, `GET ${LEAVES}/approval-requests/504`],
    [404, aina, `GET ${LEAVES}/approval-requests/504`],
    [404, aina, `POST ${LEAVES}/approval-requests/504/approve-or-reject?`, approve],
    [403, aina, `GET ${LEAVES}/approval-requests/504?${as('farid')}`],
    [403, aina, `GET ${LEAVES}/approval-requests?all_team_requests=1`],
    [403, aina, `GET ${LEAVES}/balances/direct-reports/${person('joshua').id}?`],
    [403, farid, `GET ${LEAVES}/balances/direct-reports/${person('danial').id}?`],
    [200, farid, `GET ${LEAVES}/balances/direct-reports/${person('joshua').id}?`],
    // A delegate decides for the manager, an assistant also sends the manager's requests.
    [200, kumar, `GET ${LEAVES}/approval-requests?&${as('grace')}`],
    [403, kumar, `GET ${LEAVES}/requests?&${as('grace')}`],
    [403, kumar, `POST ${LEAVES}/apply?&${as('grace')}`, { company_leave_policy_id: 1 }],
    [200, mei, `GET ${LEAVES}/requests?&${as('farid')}`],
    [200, mei, `GET ${LEAVES}/approval-requests/${approvalId(own)}?${as('rahim')}`],
    // Her own request waits for Rahim, for whom she acts.
    [400, mei, `POST ${LEAVES}/approval-requests/${approvalId(own)}/approve-or-reject?&${as('rahim')}`, approve],
    [200, mei, `POST ${LEAVES}/approval-requests/504/approve-or-reject?&${as('farid')}`, approve],
  ]
  for (const [expected, token, route, body] of cases) {
    // The route is compared along with the status, so that a failure shows which case it was.
    expect([route, (await call(route, { token, body })).status]).toEqual([route, expected])
  }
  const { approvals } = (await call(`GET ${LEAVES}/requests/4`, { token: aina })).data
  expect(approvals).toMatchObject([
    { user: { name: person('farid').name }, approval_status: 1, on_behalf_by: person('mei').name },
  ])
  // Somebody who stands in for two managers gets the requests of both in one list. The sets ignore
  // how often each manager appears.
  const { data } = await call(`GET ${LEAVES}/approval-requests?all_team_requests=1&withdetails=1`, { token: mei })
  const managers = data.map((item: { manager: { employment_info_id: number } }) => item.manager.employment_info_id)
  expect(new Set(managers)).toEqual(new Set([person('farid').employmentId, person('rahim').employmentId]))
})

test('who stands in for two approvers decides only for the one whose turn they have seen', async () => {
  clear()
  const [joshua, kumar] = [await signIn('joshua'), await signIn('kumar')]
  await apply(await signIn('danial'), POLICIES.annual, firstMonday(now().year(), 6), '0')
  for (const from of [person('joshua'), person('farid')]) {
    // Compared as text, each date of this century lies between "2000" and "9", so both delegations
    // are in force whenever the test runs.
    server.company.delegations.push({ id: 0, from, to: person('kumar'), start: '2000', end: '9', accepted: true })
  }
  const request = server.company.leave.requests.at(-1)!
  const turnOf = async () => {
    const { data } = await call(`GET ${LEAVES}/approval-requests?all_team_requests=1`, { token: kumar })
    return data.find((turn: { is_editable: boolean }) => turn.is_editable).company_approval_routing_request_id
  }
  const approve = async (id: number) => {
    const body = { company_approval_routing_request_ids: [id] }
    const route = `POST ${LEAVES}/approval-requests/bulk-approve?&all_team_requests=1`
    return (await call(route, { token: kumar, body })).status
  }
  const seen = await turnOf()
  await call(`POST ${LEAVES}/approval-requests/${seen}/approve-or-reject?`, { token: joshua, body: { is_approved: 1 } })
  expect(await approve(seen)).toBe(400)
  expect(request.status).toBe(0)
  expect(await approve(await turnOf())).toBe(200)
  expect(request.status).toBe(1)
})

test('lists are filtered by status, text and dates', async () => {
  const aina = await signIn('aina')
  const farid = await signIn('farid')
  const find = async (token: string, list: string, query: string): Promise<number[]> =>
    (await call(`GET ${LEAVES}/${list}?${query}`, { token })).data.map(
      (item: { user_leave_request_id?: number; company_approval_routing_request_id: number }) =>
        item.user_leave_request_id ?? item.company_approval_routing_request_id,
    )
  // The search text is in capitals and ends in an encoded "@", so it has to match an e-mail
  // address whatever the case.
  const team = (query: string) =>
    find(farid, 'approval-requests', `&withdetails=1${query}&search_emp_name_email_code=AINA%40`)
  const own = (query: string) => find(aina, 'requests', query)

  // Of leave 5 the cancellation waits, of leave 6 it was rejected, of leave 7 it was granted.
  const pending = '&status[]=0&status[]=-4'
  const approved = '&status[]=1&status[]=-3'
  const rejected = '&status[]=-1'
  // The sample data may hold further requests with these statuses, so the lists are only checked
  // for containing the ones named.
  expect(await own(pending)).toEqual(expect.arrayContaining([4, 5]))
  expect(await own(approved)).toEqual(expect.arrayContaining([1, 6, 7]))
  expect(await own(rejected)).toEqual(expect.arrayContaining([2, 6]))
  // Leave 3 was withdrawn, and doesn't appear unless it is asked for.
  expect(await own('')).not.toContain(3)
  // A cancellation has a turn of its own: for leave 5 the approval, 505, is settled, while the
  // cancellation, 100505, still waits.
  expect(await team(pending)).toEqual(expect.arrayContaining([504, 100_505]))
  expect(await team(approved)).toEqual(expect.arrayContaining([501, 505, 100_507]))
  expect(await team(rejected)).toEqual(expect.arrayContaining([502, 100_506]))

  const [day] = server.company.leave.requests.find(({ id }) => id === 4)?.days ?? []
  // Both ends of the range count, so a range of a single day finds the leave on it.
  expect(await own(`&from_date=${day?.date}&to_date=${day?.date}`)).toEqual([4])
  expect(await own('&search_emp_name_email_code=study')).toEqual([14])
})

test('a day off that was never asked for comes before any other leave', async () => {
  const token = await signIn('priya')
  const load = async () => (await call(`GET ${LEAVES}/requests/in-progress`, { token })).data
  const [{ user_external_leave_request_id: id, details }] = await load()
  const monday = firstMonday(now().year() + 1, 3)
  const number = { user_external_leave_request_id: id }
  // Neither an application without the number nor one that has the number but another date gets
  // past the open day off.
  for (const more of [{}, number]) {
    expect((await apply(token, POLICIES.annual, monday, '0', more)).data).toContain('Please complete your leave of')
  }
  // With the number and the date of that day the application goes through, although the day was
  // never announced. After that nothing is in progress, and the Monday refused before is accepted.
  await apply(token, POLICIES.annual, details[0].date, '0', number)
  const record = (await call(`GET ${LEAVES}/requests/${sentId()}`, { token })).data
  expect(record.details).toMatchObject([{ taken_date: details[0].date }])
  expect(await load()).toEqual([])
  expect((await apply(token, POLICIES.annual, monday, '0')).status).toBe(200)
})

test('an attachment can be opened by its address', async () => {
  const token = await signIn('aina')
  await apply(token, POLICIES.medical, firstMonday(now().year() + 1, 3), '0')
  const { attachments } = (await call(`GET ${LEAVES}/requests/${sentId()}`, { token })).data
  expect(attachments).toMatchObject([{ type: 'DOCUMENT', file_extension: 'pdf' }])
  // The address works by itself, without a token. The type follows from the name of the file, and
  // the text is what CERTIFICATE held before it was encoded.
  const file = await fetch(attachments[0].file)
  expect([file.headers.get('content-type'), await file.text()]).toEqual(['application/pdf', 'ill'])
})
