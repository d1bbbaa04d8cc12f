/** What a browser shows as the name of the page: "(3) Leave – Tavlo". */
const title = { unread: 0, scene: '' }

export function changePageTitle(change: Partial<typeof title>): void {
  const { unread, scene } = Object.assign(title, change)
  document.title = [unread > 0 && `(${unread})`, scene && `${scene} –`, 'Tavlo'].filter(Boolean).join(' ')
}
