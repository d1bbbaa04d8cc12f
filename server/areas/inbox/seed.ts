/*
 * Builds the inbox that the sample company starts with. Three lists of news are joined by username
 * into one history for each person, and createInbox turns each entry into a notice with an owner,
 * an age and a number. The place in a history decides both the age and whether it was read: entry
 * 0 is 12 minutes old, entry 3 is 12 + 20 * 9 = 192 minutes old, and the first five and then every
 * ninth stay unread. Numbers run on across people, so no two notices share one.
 */
import { now } from '../../clock'
import type { Person } from '../../people'
import type { News, Notice } from './notify'

/**
 * Everybody gets these, and whoever has no history of their own gets nothing else. Order matters,
 * since an entry put in between makes all later ones older. The third entry is 12 + 20 * 4 = 92
 * minutes old for somebody with this list alone, but 12 + 20 * 196 = 3932 minutes old where the
 * twelve own requests come before it.
 */
const COMPANY_NEWS: News[] = [
  {
    module: 'news',
    title: 'Family Day is back',
    message: 'Bring the children: games, food trucks and a lucky draw. Read how to register.',
    link: 'news/1/1',
    info: { url: '/pages/news/family-day', display_name: 'Family Day is back' },
  },
  {
    module: 'calendar',
    title: 'Public holiday next week',
    message: 'The office is closed. The calendar shows who is away around it.',
    link: 'calendar/1/1',
  },
  {
    module: 'rostering',
    title: 'Your roster is out',
    message: 'The shifts of the coming two weeks have been published.',
    link: 'rostering/1/1',
    info: { url: '/pages/rostering/open-shifts' },
  },
  {
    module: 'status_checkin',
    title: 'How are you today?',
    message: 'The weekly check-in is open until Friday. It takes one minute.',
    link: 'status_checkin/1/1',
    info: { url: '/pages/status-checkin/user-checkins/create' },
  },
  {
    module: 'flexi_benefits',
    title: 'Flexi benefits: RM 350 left',
    message: 'Claims for this year close at the end of December.',
    link: 'flexi_benefits/1/1',
    info: { url: '/pages/flexi-benefits/balance-benefits' },
  },
  {
    module: 'document_manager',
    title: 'Please sign the new travel policy',
    message: 'The policy changes the daily allowance. Read it and sign it off by the end of the month.',
    link: 'document/1/1',
    info: { document_id: 1, folder_id: 1, is_custom: false },
  },
  {
    module: 'checklist',
    title: 'Your checklist is waiting',
    message: 'Some items of "Complete your profile" are still open.',
    link: 'checklist/1/1',
  },
  {
    module: 'spaces',
    title: 'New desks on level 3',
    message: 'Scan the code at the desk to check in.',
    link: 'spaces/1/1',
  },
  {
    module: 'saleskit',
    title: 'Updated product catalogue',
    message: 'The catalogue now holds the festive hampers.',
    link: 'saleskit/1/1',
    info: { id: 1, attachment: 'catalogue.pdf', attachment_type: 2 },
  },
]

/**
 * The numbers in the leave links agree with the sample requests that leave.test.ts looks up: leave
 * 1 is found among the approved, leave 2 among the rejected, and leave 3, withdrawn, is missing
 * from the plain list. Keep title, kind and record in step when a sample changes.
 */
const OWN_REQUESTS: News[] = [
  {
    module: 'leaves',
    title: 'Annual leave approved',
    message: 'Farid approved your annual leave. Enjoy the break!',
    link: 'leave/1/1',
  },
  {
    module: 'expenses',
    title: 'Claim approved',
    message: 'Your claim for client lunch (RM 86.40) will be paid with the next salary.',
    link: 'expense/1/1',
    info: { is_group_expense: false, expense_type_id: 1 },
  },
  {
    module: 'travels',
    title: 'Travel request approved',
    message: 'Your trip to Kota Kinabalu was approved. Remember to keep your receipts.',
    link: 'travel/1/1',
  },
  {
    module: 'case_management',
    title: 'Reply to your case',
    message: 'HR answered your question about the medical card.',
    link: 'case/1/1',
    info: { id: 1 },
  },
  {
    module: 'leaves',
    title: 'Medical leave rejected',
    message: 'Farid rejected your medical leave: please attach the certificate and send it again.',
    link: 'leave/1/2',
  },
  {
    module: 'expenses',
    title: 'Mileage claim rejected',
    message: 'The distance does not match the route. Please check the destination.',
    link: 'expense/1/2',
    info: { is_group_expense: false, expense_type_id: 2 },
  },
  {
    module: 'expenses',
    title: 'Allowance claim received',
    message: 'Your meal allowance claim is waiting for approval.',
    link: 'expense/1/3',
    info: { is_group_expense: false, expense_type_id: 3 },
  },
  {
    module: 'expenses',
    title: 'Grouped claim submitted',
    message: 'Four expenses of the Penang road show were sent to Farid.',
    link: 'expense/1/4',
    info: { is_group_expense: true },
  },
  {
    module: 'leaves',
    title: 'Leave withdrawn',
    message: 'You withdrew your emergency leave. The day is back in your balance.',
    link: 'leave/2/3',
  },
  {
    module: 'travels',
    title: 'Travel request withdrawn',
    message: 'Your trip to Johor Bahru was withdrawn.',
    link: 'travel/2/2',
  },
  {
    module: 'workflow',
    title: 'Laptop request approved',
    message: 'IT is preparing your new laptop. You can collect it on Thursday.',
    link: 'workflow/1/1',
  },
  {
    module: 'timetracker',
    title: 'You forgot to clock out',
    message: 'Please correct the timesheet of yesterday.',
    link: 'timetracker/1/1',
  },
]

/**
 * News for somebody who decides about others, hence kind 3 in each link. For a leave the record is
 * the number of the approver's turn and not of the leave itself: 504 is the turn for leave 4. The
 * claims differ here, as "expense/3/4" has the same number as "expense/1/4" above, and both tell
 * of the road show.
 */
const TEAM_REQUESTS: News[] = [
  {
    module: 'leaves',
    title: 'Leave request from Aina',
    message: 'Nur Aina binti Rahman asks for 2 days of annual leave.',
    link: 'leave/3/504',
  },
  {
    module: 'expenses',
    title: 'Claim from Priya',
    message: 'Priya a/p Ganesan claims RM 240.00 for online advertising.',
    link: 'expense/3/5',
    info: { is_group_expense: false, expense_type_id: 1 },
  },
  {
    module: 'expenses',
    title: 'Claims from Aina',
    message: 'Nur Aina binti Rahman claims four expenses of the Penang road show.',
    link: 'expense/3/4',
    info: { is_group_expense: true },
  },
  {
    module: 'travels',
    title: 'Travel request from Joshua',
    message: 'Joshua Lee Jun Hao asks to travel to Singapore for the brand summit.',
    link: 'travel/3/503',
  },
]

/** One for every kind of link. */
export const SAMPLE_NEWS = [...OWN_REQUESTS, ...TEAM_REQUESTS, ...COMPANY_NEWS]

/**
 * Looked up by username, with the company news as the fallback. The first history has 4 * (12 + 9)
 * = 84 entries, the last of which is about 96 days old. The repeats are the same objects, but
 * createInbox copies each into a notice of its own, so marking one as read leaves its repeats
 * alone.
 */
const histories = new Map([
  // Long enough to page through.
  ['aina', Array.from({ length: 4 }, () => [...OWN_REQUESTS, ...COMPANY_NEWS]).flat()],
  ['farid', [...TEAM_REQUESTS, ...COMPANY_NEWS]],
])

/** What somebody's inbox holds at first, the newest first. */
const newsFor = ({ username }: Person): News[] => histories.get(username) ?? COMPANY_NEWS

/** The newest is minutes old, the oldest months. */
export const createInbox = (people: Person[]): Notice[] =>
  people
    .flatMap((person) =>
      newsFor(person).map((news, index) => ({
        ...news,
        person,
        createdAt: now()
          .subtract(12 + 20 * index ** 2, 'minutes')
          .format(),
        isRead: index > 4 && index % 9 > 0,
      })),
    )
    .map((notice, index) => ({ id: index + 1, ...notice }))
