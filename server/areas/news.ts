/*
 * Serves a fixed list of news articles, newest first.
 */
import { now } from '../clock'
import { ok, type Routes } from '../routes'

/**
 * `daysOld` stands in place of a date: the publishing date is worked out at each request, so an
 * article of 4 days always appears as 4 days old. One without a `picture` is sent with an empty
 * `header_image`.
 */
const ARTICLES = [
  { display_name: 'Family Day is back', url: '/pages/news/family-day', picture: 'family-day', daysOld: 1 },
  { display_name: 'Our new medical card', url: '/pages/news/medical-card', picture: 'medical-card', daysOld: 4 },
  { display_name: 'Meet the graduate trainees', url: '/pages/news/graduates', picture: 'graduates', daysOld: 9 },
  { display_name: 'Car park closed for repairs', url: '/pages/news/car-park', daysOld: 12 },
  { display_name: 'A record year, thanks to you', url: '/pages/news/record-year', picture: 'record-year', daysOld: 20 },
]

export const news: Routes = {
  'GET v1/news/get-news': () =>
    ok(undefined, {
      news: ARTICLES.map(({ display_name, url, picture, daysOld }) => ({
        display_name,
        url,
        header_image: picture ? `/pages/pictures/${picture}.png` : '',
        publish_date: now().subtract(daysOld, 'days').format('D MMM YYYY'),
      })),
    }),
}
