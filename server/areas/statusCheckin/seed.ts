/*
 * Builds the starting state: three check-ins, with made-up entries for two of them.
 * createStatusCheckin picks who is asked, then answerDaily goes through the days and adds an entry
 * for whoever hasAnswered names. Nothing is random: an answer follows from the day, the writer's
 * place in TEXTS and the question's place in the list. Reordering TEXTS therefore changes who
 * answers on which day, and the tests count on that pattern.
 */
import { now } from '../../clock'
import { type Person, personNamed } from '../../people'
import { addEntry, AnswerType, type Checkin, type Question, type StatusCheckin } from './checkins'

const daysAgo = (days: number) => now().subtract(days, 'days')

const HOW_ARE_YOU: Question[] = [
  {
    id: 11,
    type: AnswerType.one,
    question: 'How do you feel?',
    label: 'Mood',
    options: ['Great', 'Fine', 'Not so well'],
  },
  {
    id: 12,
    type: AnswerType.several,
    question: 'Where do you work today?',
    label: 'Place',
    options: ['Office', 'Plant', 'At home', 'On the road'],
  },
  { id: 13, type: AnswerType.text, question: 'What is on your mind?', label: 'Thoughts', options: [] },
]

/**
 * A function, not a constant, so that askedSince is counted from the moment the state is created
 * and not from when the module was loaded.
 */
const standUpQuestions = (): Question[] => [
  { id: 21, type: AnswerType.text, question: 'What have you finished?', label: 'Finished', options: [] },
  {
    id: 22,
    type: AnswerType.one,
    question: 'How full is your day?',
    label: 'Day',
    options: ['I can help', 'Just right', 'Too full'],
  },
  {
    id: 23,
    type: AnswerType.text,
    question: 'What do you need?',
    label: 'Needs',
    options: [],
    askedSince: daysAgo(4).format('YYYY-MM-DD'),
  },
]

const MOVE: Question[] = [
  { id: 31, type: AnswerType.one, question: 'Have you packed?', label: 'Packed', options: ['Yes', 'No'] },
]

/** What each writes, in turn. Haziq tries what a page would run. */
const TEXTS: Record<string, string[]> = {
  joshua: [
    '<div>The <b>Family Day</b> is <i>back</i>! <a href="/pages/news/family-day">Read how to register</a></div>',
  ],
  xinyi: ['<div>Three things:</div><ul><li>the menu</li><li>the tents</li><li>more coffee &amp; tea</li></ul>'],
  priya: ['<div>Look at our new hamper:</div><div><img src="/pages/pictures/hamper.png" alt="A hamper"></div>'],
  melissa: ['<div>Nothing new</div>'],
  haziq: [
    `<div>Just a picture</div><script>stolen = document.cookie</script>
<img src="/pages/pictures/logo.png" alt="The logo" onload="stolen = document.cookie">
<a href="javascript:stolen = document.cookie">Win a hamper</a>`,
  ],
  danial: ['<div>The plant tour is <u>filmed</u>.</div>', '<div>Sunshine for the last scene</div>'],
  aina: [
    '<div>The <b>food fair</b></div>',
    '<div>Posters for <i>three</i> branches</div>',
    '<div>Prices of the printers</div>',
  ],
}

/** Aina has answered on every day but today, the others on every second. */
const hasAnswered = (username: string, index: number, day: number) =>
  username === 'aina' ? day > 0 : index % 2 === day % 2

/** Made up from a number, which gives the same answer every time. */
function answerTo({ type, options }: Question, texts: string[], number: number): string[] {
  // With the four places, number 0 picks the first and the fourth, 1 the third and 2 the second. A
  // question needs at least three options to get an answer for any number.
  if (type === AnswerType.several) return options.filter((_, index) => (index + number) % 3 === 0)
  const choice = type === AnswerType.text ? texts : options
  // The remainder keeps the index inside the list. For Aina yesterday the number for the mood is 1
  // + 6 + 0 = 7, and 7 % 3 = 1 gives "Fine".
  const index = number % choice.length
  return choice.slice(index, index + 1)
}

function answerDaily(state: StatusCheckin, checkin: Checkin, people: Person[], days: number) {
  // Goes from the oldest day to today, so entries are added in the order in which they would have
  // been written. pageOfDays takes the order of its days from the order of the entries.
  for (let day = days - 1; day >= 0; day--) {
    const at = daysAgo(day)
    // Dates written year first compare correctly as text. The question about needs, asked since
    // four days ago, is left out of the entries from nine to five days ago and has no key in their
    // maps.
    const questions = checkin.questions.filter(({ askedSince = '' }) => askedSince <= at.format('YYYY-MM-DD'))
    // Each username in TEXTS gets entries in whichever check-in is passed in; its list of people
    // asked isn't consulted here.
    for (const [index, [username, texts]] of Object.entries(TEXTS).entries()) {
      if (!hasAnswered(username, index, day)) continue
      const answers = new Map(
        questions.map((question, position) => [question, answerTo(question, texts, day + index + position)]),
      )
      addEntry(state, { checkin, person: personNamed(people, username), answers }, at)
    }
  }
}

export function createStatusCheckin(people: Person[]): StatusCheckin {
  // Aina decides who is asked: people with her employer get the general check-ins, and those who
  // also share her department get the stand-up.
  const { employer, department } = personNamed(people, 'aina')
  const colleagues = people.filter((person) => person.employer === employer)
  const team = colleagues.filter((person) => person.department === department)

  const howAreYou: Checkin = {
    id: 1,
    title: 'How are you today?',
    isOpen: true,
    asked: colleagues,
    questions: HOW_ARE_YOU,
  }
  const standUp: Checkin = {
    id: 2,
    title: 'Marketing stand-up',
    isOpen: true,
    asked: team,
    questions: standUpQuestions(),
    isKeyed: true,
  }
  // Closed and without entries, as answerDaily isn't run for it.
  const move: Checkin = { id: 3, title: 'Moving to level 3', isOpen: false, asked: colleagues, questions: MOVE }

  const state: StatusCheckin = { checkins: [howAreYou, standUp, move], entries: [] }
  // At seven days a page, 20 days fill three pages and 10 days fill two, which the tests page
  // through.
  answerDaily(state, howAreYou, people, 20)
  answerDaily(state, standUp, people, 10)
  return state
}
