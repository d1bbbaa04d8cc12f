/*
 * Makes one GET route from each entry of a table of views, so a new entry needs no other change to
 * be served and linked. The content of a view is a function that runs at each call, which keeps
 * the dates of the calendar relative to the present. Before the content stand links to the views
 * whose paths begin with the same piece.
 */
import { now } from '../clock'
import { anyone, type Routes } from '../routes'
import { page } from './page'

/**
 * Names and values go into the HTML as they stand, so text from outside has to be escaped by the
 * caller.
 */
const table = (rows: Record<string, string>) =>
  `<table>${Object.entries(rows)
    .map(([name, value]) => `<tr><td>${name}</td><td>${value}</td></tr>`)
    .join('')}</table>`

/**
 * inDays(1) is tomorrow, written like "Tue, 5 Mar".
 */
const inDays = (days: number) => now().add(days, 'days').format('ddd, D MMM')

/**
 * Nothing is sent to the server: the handler stops the submission and puts the thanks in place of
 * the form.
 */
const MOOD = `
<form onsubmit="event.preventDefault(); this.outerHTML = '<p>Thank you. See you tomorrow!</p>'">
  <label>How do you feel? <select><option>Great</option><option>Fine</option><option>Not so well</option></select></label>
  <button>Send</button>
</form>`

/**
 * The web applications that the application embeds: the title and the content of each view, by path. The first piece of a
 * path names the module, whose views link to each other.
 */
const VIEWS: Record<string, [title: string, content: () => string]> = {
  'status-checkin/user-checkins': ['Check-ins', () => '<p>One check-in is open: <b>How are you today?</b></p>'],
  'status-checkin/user-checkins/create': ['How are you today?', () => MOOD],
  'status-checkin/user-checkins/show-all-checkins': ['Responses', () => table({ Aina: 'Great', Joshua: 'Fine' })],

  'flexi-benefits/main': ['Flexi benefits', () => '<p>RM 500 a year for what keeps you well.</p>'],
  'flexi-benefits/benefits': ['My benefits', () => table({ Sports: 'up to RM 300', Glasses: 'up to RM 200' })],
  'flexi-benefits/balance-benefits': ['Balances', () => table({ Used: 'RM 150', Left: 'RM 350' })],

  'insurance/categories': ['Insurance', () => '<p>Cover for you and your family at company rates.</p>'],
  'insurance/products/2': ['Motorcycle', () => table({ 'Third party': 'RM 98 a year', Full: 'RM 240 a year' })],
  'insurance/history': ['Purchased', () => '<p>You have not bought any insurance yet.</p>'],

  'calendar/index': [
    'Team calendar',
    () => table({ [inDays(1)]: 'Priya: annual leave', [inDays(5)]: 'Haziq: training' }),
  ],

  'ewa/home': ['Duit Awal', () => '<p>You can draw up to RM 640 of this month’s salary today.</p>'],
}

/** Leads from one view to the others of its module. */
function navigation(path: string): string {
  const [module] = path.split('/')
  // The slash keeps out a module whose name merely begins alike. "insurance/history" links to
  // "insurance/categories" and "insurance/products/2", while "ewa/home" has no neighbours and gets
  // an empty nav.
  const others = Object.entries(VIEWS).filter(([other]) => other !== path && other.startsWith(`${module}/`))
  return `<nav>${others.map(([other, [title]]) => `<a href="/pages/${other}">${title}</a>`).join(' · ')}</nav>`
}

export const modulePages: Routes = Object.fromEntries(
  Object.entries(VIEWS).map(([path, [title, content]]) => [
    `GET pages/${path}`,
    anyone(() => page(title, navigation(path) + content())),
  ]),
)
