/*
 * Serves the page from which a person steers the development server, and the routes that its forms
 * post to. The page is put together for each request from pieces: constants where the content is
 * fixed on loading, functions of company or control where it changes. The POST handlers change
 * these objects, or a cookie for the place, and then redirect to the page, which shows the new
 * state. A push is the exception: it reports how many browsers it reached.
 */
import { identityToken } from '../areas/auth'
import { messageOf, notify } from '../areas/inbox/notify'
import { everyTeam, type Team } from '../areas/timeTracking/teams'
import type { Company } from '../company'
import type { Arrival, Control } from '../control'
import { accounts, PASSWORD, personNamed } from '../people'
import { launchAddress } from '../push'
import { anyone, ok, Reply, type Routes, text } from '../routes'
import { SAMPLE_NEWS } from '../areas/inbox/seed'
import { escape, page } from './page'

/**
 * An option without a value attribute sends its text, so what is shown is what the handler
 * receives.
 */
const options = (values: string[]) => values.map((value) => `<option>${escape(value)}</option>`).join('')

const accountList = `
<h2>Accounts</h2>
<p>Everybody's password is <code>${escape(PASSWORD)}</code>.</p>
<table>${accounts.map(({ username, about }) => `<tr><td><b>${username}</b></td><td>${about}</td></tr>`).join('')}</table>`

/**
 * The datalist merely suggests links; others may be typed. The name "tapped" is sent just when its
 * button is the one pressed, which is how the handler tells the two apart.
 */
const pushForm = `
<h2>Push message</h2>
<form method="post" action="/development/push">
  <label>To <select name="username">${options(accounts.map(({ username }) => username))}</select></label>
  <label>Link <input name="link" list="links" placeholder="leave/1/12"></label>
  <datalist id="links">${options([...new Set(SAMPLE_NEWS.map(({ link }) => link))])}</datalist>
  <button>Deliver</button>
  <button name="tapped" value="yes">Deliver, and tap it</button>
</form>`

/**
 * A GET to "/", which the development server passes on, so scene and props reach the application
 * in its address.
 */
const sceneForm = `
<h2>Scene</h2>
<form action="/">
  <label>Key <input name="scene" placeholder="LeavesContainer"></label>
  <label>Properties <input name="props" placeholder='{"action_type":"leaves"}'></label>
  <button>Open it after signing in</button>
</form>`

const versionForm = ({ oldestVersion }: Company) => `
<h2>Version gate</h2>
<form method="post" action="/development/version">
  <label>Oldest version that may be used <input name="version" value="${escape(oldestVersion)}"></label>
  <button>Set</button>
</form>`

const updateLinks = `
<h2>Update of the application</h2>
<p>Start it with an update that is
${['optional', 'mandatory', 'broken'].map((kind) => `<a href="/?update=${kind}">${kind}</a>`).join(' · ')}</p>`

/** Kept by the browser in which it is typed, where the application finds it. */
const PLACE = 'tavlo-place'

function placeForm(cookies = '') {
  const place = new URLSearchParams(cookies.match(new RegExp(`${PLACE}=([^;]*)`))?.[1])
  const value = (name: string) => `name="${name}" value="${escape(place.get(name) ?? '')}"`
  return `
<h2>Where this browser is</h2>
<form method="post" action="/development/place">
  <label>Position <input ${value('position')} placeholder="3.139, 101.687"></label>
  <label>Address in the Wi-Fi <input ${value('wifi')} placeholder="10.0.0.7"></label>
  <button>Set</button>
</form>`
}

/**
 * Rules that a team lacks give false or undefined and are filtered out before joining, so no stray
 * commas appear. A team with none of them gets an empty cell.
 */
const rulesOf = ({ office, networks, code, needs, isRostered }: Team): string =>
  [
    isRostered && 'through its shifts',
    office && `within ${office.distance} km of ${office.latitude}, ${office.longitude}`,
    networks && `in the Wi-Fi as ${networks.join(' or ')}`,
    code && `with the QR code ${code}`,
    needs?.description && 'with a description at the end',
  ]
    .filter(Boolean)
    .join(', ')

function teamTable({ timeTracking }: Company): string {
  const running = timeTracking.sessions.filter(({ end }) => !end)
  const rows = everyTeam.map((team) => {
    // Compares objects, so a session counts when it holds the very team from everyTeam, not a
    // copy.
    const atWork = running.filter((session) => session.team === team).map(({ person }) => person.username)
    return `<tr><td><b>${escape(team.name)}</b></td><td>${rulesOf(team)}</td><td>${atWork.join(', ')}</td></tr>`
  })
  return `
<h2>Where people clock in</h2>
<table><tr><th>Team</th><th>How</th><th>At work</th></tr>${rows.join('')}</table>`
}

/**
 * Spaces without a limit show the bare count: 3 visitors give "3", or "3 of 10" where places is
 * 10.
 */
const spaceTable = ({ spaces }: Company) => `
<h2>Spaces</h2>
<table><tr><th>Space</th><th>QR code</th><th>Checked in</th></tr>${spaces
  .map(
    ({ name, code, places, visitors }) =>
      `<tr><td><b>${escape(name)}</b></td><td><code>${escape(code)}</code></td><td>${visitors.size}${places ? ` of ${places}` : ''}</td></tr>`,
  )
  .join('')}</table>`

const callForm = ({ routes, delay }: Control) => `
<h2>Calls</h2>
<form method="post" action="/development/next">
  <label>The next <select name="route">${options(routes)}</select></label>
  <label>is refused with <input name="message" value="Not today"></label>
  <button name="what" value="refuse">Refuse</button>
  <button name="what" value="hold">Never answer</button>
  <button name="what" value="disconnect">Break the connection</button>
  <button name="what" value="loseReply">Do it, but lose the answer</button>
</form>
<form method="post" action="/development/delay">
  <label>Every answer comes late by (ms) <input name="delay" type="number" min="0" value="${delay}"></label>
  <button>Set</button>
</form>`

const moduleForms = ({ employers }: Company) =>
  Object.entries(employers).map(([key, { name, modules }]) => {
    const boxes = modules.map(
      ({ config_name, display_name, active }) =>
        `<label><span><input type="checkbox" name="${config_name}" ${active ? 'checked' : ''}> ${display_name}</span></label>`,
    )
    return `<h2>Modules of ${name}</h2>
<form method="post" action="/development/modules/${key}">${boxes.join('')}<button>Set</button></form>`
  })

const delegationForms = ({ delegations }: Company) =>
  delegations
    .filter(({ accepted }) => !accepted)
    .map(
      ({ id, from, to }) => `<h2>Out-of-office delegation</h2>
<form method="post" action="/development/delegations/${id}">
  ${escape(from.name)} asks ${escape(to.name)}. <button>Accept</button>
</form>`,
    )

/**
 * Works as the replacer of JSON.stringify(), which calls it for nested fields too. It goes by the
 * name of a field, in upper or lower case: "Authorization" and "newPassword" are both masked,
 * whatever they hold.
 */
const hideSecrets = (name: string, value: unknown) => (/password|token|authorization/i.test(name) ? '•••' : value)

const arrival = ({ method, path, query, headers, body }: Arrival) => `
<details>
  <summary>${escape(`${method} ${path} ${query}`)}</summary>
  <pre>${escape(JSON.stringify({ body, headers }, hideSecrets, 2))}</pre>
</details>`

/**
 * 303 makes the browser fetch the page with GET, so reloading it doesn't send the form again.
 */
const back = () => new Reply('', { Location: '/development' }, 303)

/** What a person can do with the server while trying the application. Tests do the same through `company` and `control`. */
export const developmentPages = (control: Control): Routes => ({
  'GET development': anyone(({ company, headers }) =>
    page(
      'Development server',
      [
        accountList,
        pushForm,
        sceneForm,
        versionForm(company),
        updateLinks,
        placeForm(headers.cookie),
        teamTable(company),
        spaceTable(company),
        callForm(control),
        ...delegationForms(company),
        ...moduleForms(company),
        '<h2>What arrived</h2>',
        ...control.calls.slice(-50).reverse().map(arrival),
      ].join('\n'),
    ),
  ),

  /** The outside accounts that stand in for Google's and Microsoft's. */
  'GET development/accounts': anyone(({ company }) =>
    ok(
      accounts.map(({ username, about }) => {
        const person = personNamed(company.people, username)
        const { name, email, microsoftId } = person
        return { username, about, name, email, microsoftId, identityToken: identityToken(person) }
      }),
    ),
  ),

  'POST development/push': anyone(({ company, body, headers }) => {
    const link = text(body.link)
    // A link from the samples brings its own message along; another one gets a message made up
    // here.
    const news = SAMPLE_NEWS.find((sample) => sample.link === link) ?? {
      module: 'news',
      title: 'Message from the development server',
      message: link ? `It opens ${link}.` : 'It opens nothing.',
      link,
    }
    // Zero browsers reached isn't a failure: the message lies in the inbox either way, and the
    // page says so.
    const reached = notify(company, personNamed(company.people, text(body.username)), news, !!body.tapped)
    const launch = launchAddress(messageOf(news), `http://${headers.host}`)
    return page(
      reached ? 'Delivered' : 'Nobody is listening',
      `<p>Browsers of ${escape(body.username)} that received it: ${reached}. It lies in the inbox, too.</p>
<p><a href="${escape(launch)}">Start the application by tapping it</a> · <a href="/development">Back</a></p>`,
    )
  }),

  'POST development/version': anyone(({ company, body }) => {
    company.oldestVersion = text(body.version)
    return back()
  }),

  'POST development/place': anyone(({ body }) => {
    // Turned into text, this percent-encodes a semicolon, which would otherwise end the cookie's
    // value.
    const place = new URLSearchParams({ position: text(body.position), wifi: text(body.wifi) })
    // Without HttpOnly, so scripts of the application can read it, and without an expiry, so it
    // goes with the browser session.
    return new Reply('', { Location: '/development', 'Set-Cookie': `${PLACE}=${place}; path=/; SameSite=Strict` }, 303)
  }),

  'POST development/next': anyone(({ body }) => {
    // Anything but the three named choices ends as a refusal, also the Enter key in the message
    // field, which presses the form's first button.
    const route = text(body.route)
    if (body.what === 'hold') control.hold(route)
    else if (body.what === 'disconnect') control.disconnect(route)
    else if (body.what === 'loseReply') control.loseReply(route)
    else control.refuse(route, text(body.message))
    return back()
  }),

  'POST development/delay': anyone(({ body }) => {
    // An empty or unreadable number gives 0, meaning no delay.
    control.delay = Number(body.delay) || 0
    return back()
  }),

  'POST development/modules/:employer': anyone(({ company, params, body }) => {
    // An unknown key leaves employer undefined, and the redirect follows without a change.
    const [, employer] = Object.entries(company.employers).find(([key]) => key === params.employer) ?? []
    // A browser leaves unticked boxes out of the form, so being present is what counts, and a
    // module missing from the body is switched off.
    employer?.modules.forEach((module) => (module.active = module.config_name in body))
    return back()
  }),

  'POST development/delegations/:id': anyone(({ company, params }) => {
    const delegation = company.delegations.find(({ id }) => id === Number(params.id))
    // From here on managersActedFor() counts it between start and end, both days included.
    if (delegation) delegation.accepted = true
    return back()
  }),
})
