/*
 * Reads the news with one call that takes no parameters.
 */
import { createController } from '../api/createController'

export const newsActionExecute = createController('v1/news/', {
  get_news: ['NEWS_GET_NEWS', 'GET get-news'],
})
