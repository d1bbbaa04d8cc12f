/*
 * Describes how news items and upcoming events are read from data, derives the item's type from
 * its reader, and opens an article's address in the web view scene under its title.
 */
import { record, text, type ValueOf } from '../../api/readers'
import { open } from '../../platform/navigation'

export const newsItem = record({
  display_name: text,
  url: text,
  /** The address of a picture. */
  header_image: text,
  publish_date: text,
})
export type NewsItem = ValueOf<typeof newsItem>

export const upcomingEvent = record({
  title: text,
  dateTime: text,
  /** The address of a picture. */
  image: text,
  description: text,
})

export const openArticle = ({ url, display_name }: NewsItem): void =>
  open('WebViewContainer', { source: url, headerText: display_name, event: 'news', isLoading: true })
