import { open } from '../../platform/navigation'

export interface NewsItem {
  display_name: string
  url: string
  /** The address of a picture. */
  header_image?: string
  publish_date?: string
}

export interface UpcomingEvent {
  title: string
  dateTime: string
  /** The address of a picture. */
  image: string
  description: string
}

export const openArticle = ({ url, display_name }: NewsItem): void =>
  open('WebViewContainer', { source: url, headerText: display_name, event: 'news', isLoading: true })
