import { now } from '../clock'
import { testServer } from '../testServer'

const server = testServer()
const { call, signIn, person } = server

interface Event {
  type_name: string
  title: string
  end: string
}

test('the company calendar holds every kind of event, in each month that it touches', async () => {
  const token = await signIn('aina')
  const months: { first: string; events: Event[] }[] = []
  for (let distance = -11; distance <= 1; distance += 1) {
    const first = now().startOf('month').add(distance, 'months')
    const route = `GET v1/calendar/team-calendar?year=${first.year()}&month=${first.month() + 1}`
    months.push({ first: first.format('YYYY-MM-DD'), events: (await call(route, { token })).data.dates })
  }

  const all = months.flatMap(({ events }) => events)
  const kinds = ['Anniversary', 'Birthday', 'Event', 'First Day of Work', 'Holiday', 'Leave']
  expect([...new Set(all.map((event) => event.type_name))].sort()).toEqual(kinds)
  months.slice(1).forEach(({ first, events }, index) => {
    const goingOn = months[index]?.events.filter(({ end }) => end >= first) ?? []
    expect(goingOn).not.toEqual([])
    expect(events).toEqual(expect.arrayContaining(goingOn))
  })
  const strangers = server.company.people.filter(({ employer }) => employer !== person('aina').employer)
  expect(all.filter(({ title }) => strangers.some(({ name }) => title.startsWith(name)))).toEqual([])
})

test('the team calendar shows leave that is pending or approved', async () => {
  const load = async (username: string) => {
    const query = `pa_manager_employment_id=&include_own_request=1&start=${now().year() - 1}-01-01&end=${now().year() + 1}-12-31`
    return (await call(`GET v1/users/leaves/team/leave-requests?${query}`, { token: await signIn(username) })).data
  }
  const team: { name: string; leave_requests: { status: number }[] }[] = await load('farid')
  const reports = server.company.people.filter(({ manager }) => manager === person('farid'))
  expect(team.map(({ name }) => name)).toEqual([person('farid'), ...reports].map(({ name }) => name))
  const statuses = team.flatMap(({ leave_requests }) => leave_requests.map(({ status }) => status))
  expect([...new Set(statuses)].sort()).toEqual([0, 1])
  expect((await load('aina')).map(({ name }: { name: string }) => name)).toContain(person('joshua').name)
})
