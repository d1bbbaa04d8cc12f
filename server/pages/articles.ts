/*
 * Serves plain reading pages, such as legal notices and news, from a table of texts. The table is
 * turned once, on loading, into routes by path, which the router of the development server takes
 * in beside those of the areas. A new entry in the table is enough to get a new page. Its path is
 * written without a slash at either end, because the server strips those from the address before
 * it looks for a route.
 */
import { anyone, type Routes } from '../routes'
import { page } from './page'

/** Pages to read, by path: the title, then the paragraphs. */
const ARTICLES: Record<string, [title: string, ...paragraphs: string[]]> = {
  'legal/privacy-notice-en': [
    'Privacy Notice',
    'Your employer uses Tavlo to look after your work: leave, claims, working time and the like. For this, Tavlo keeps the personal data that you and your employer enter.',
    'Your data is shown to you, to the managers who decide on your requests and to the HR team of your employer. Partners receive it only after you have agreed.',
    'You may ask your HR team at any time what is kept about you, and have it corrected.',
  ],
  'legal/terms-and-conditions': [
    'Terms and Conditions',
    'Tavlo is there for the employees of companies that have subscribed to it. Your account ends with your employment.',
    'Keep your password to yourself. Whoever signs in with it acts in your name.',
    'Requests that you send and decisions that you take through Tavlo count as if they were made on paper.',
  ],
  'store/ios': ['Tavlo for iPhone', 'This page stands in for the App Store page of the application.'],
  'store/android': ['Tavlo for Android', 'This page stands in for the Play Store page of the application.'],
  'store/all': [
    'Tavlo for your phone',
    'Tavlo runs on Android and on iPhones. Look for it in the store of your phone.',
  ],
  'news/family-day': [
    'Family Day is back',
    'This year we meet at the lakeside park. There are games for all ages, food trucks and a lucky draw.',
    'Tell your HR team by Friday how many of you are coming.',
  ],
  'news/medical-card': [
    'Our new medical card',
    'The new card is accepted by over 2,000 clinics. Visits to panel clinics need no payment up front.',
    'Cards can be collected from HR from Monday on. The old card stays valid until the end of the month.',
  ],
  'news/graduates': [
    'Meet the graduate trainees',
    'Eleven graduates have joined us for a year. They will spend three months in each of four departments.',
    'Say hello when you see them!',
  ],
  'news/car-park': [
    'Car park closed for repairs',
    'Level B2 is closed for two weeks. Please use the open-air car park behind the warehouse.',
  ],
  'news/record-year': [
    'A record year, thanks to you',
    'We have grown by 14 % and opened two branches. Thank you to everybody who made it possible.',
  ],
  'partners/parking': [
    'Season Parking',
    'Park in any of our partner’s 40 car parks for RM120.00 a month.',
    'Register your number plate at the gate. The first month is free.',
  ],
  'orientation/welcome': [
    'Welcome to the company',
    'We are glad that you are here. These pages tell you what you need to know in your first days.',
    'If a question stays open, your buddy or the HR team will gladly help.',
  ],
  'orientation/first-week': [
    'Your first week',
    'Day 1: access card, laptop, a tour of the building and lunch with your team.',
    'Days 2 to 5: you get to know the people that you will work with, and your first tasks.',
  ],
  'orientation/safety': [
    'Staying safe',
    'When the alarm sounds, leave by the nearest stairs and meet at the flagpole. Do not use the lifts.',
    'First-aid boxes hang beside every pantry.',
  ],
}

/**
 * Each entry becomes one route: 'store/ios' is found under "GET pages/store/ios", with its first
 * string as the title and the rest as paragraphs. The prefix is needed because the server answers
 * below /pages and would pass "/store/ios" on. Paragraphs enter the page as HTML, unescaped, so a
 * literal ampersand or less-than sign in a text has to be written as an entity. anyone() lets
 * readers in without signing in, and the page is put together anew for each request.
 */
export const articles: Routes = Object.fromEntries(
  Object.entries(ARTICLES).map(([path, [title, ...paragraphs]]) => [
    `GET pages/${path}`,
    anyone(() => page(title, paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('\n'))),
  ]),
)
