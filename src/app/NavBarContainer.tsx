/*
 * Holds the three tabs, the side menu and the way to log out. `index` says which tab is seen and
 * `visited` which have been opened; together they decide what is mounted, and a tab is first
 * mounted when it is opened. Pages open the drawer through `openDrawer`, while the back button,
 * the side menu and a scene on top can each close it. Logging out starts in the menu, is confirmed
 * here and runs through `track`, whose `busy` goes to the layout.
 */
import { type ComponentType, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useCall } from '../api/useCall'
import HomeContainer from '../features/home/HomeContainer'
import NotificationsContainer from '../features/notifications/NotificationsContainer'
import ProfileContainer from '../features/profile/tab/ProfileContainer'
import { useLogout } from '../features/signIn/useLogout'
import { firebaseLogEvent, firebaseSetCurrentScreen } from '../platform/analytics'
import { useIsOnTop } from '../platform/navigation'
import { useBackButton } from '../platform/useBackButton'
import { useAppSelector } from '../reducers/store'
import { type TextKey, t } from '../texts/translator'
import { confirm } from '../ui/dialogs'
import type { Glyph } from '../ui/glyphs'
import { ScreenLayout } from '../ui/ScreenLayout'
import { TabBar } from '../ui/TabBar'
import { useHeaderColors } from '../ui/useHeaderColors'
import { followAddress } from './addressedScene'
import { MenuScreen } from './MenuScreen'
import { SideMenu } from './SideMenu'

interface PageProps {
  openDrawer: () => void
  /** A tab has no way back. */
  onBack?: undefined
}

interface Tab {
  iconName: Glyph
  label: TextKey
  event: string
  /** The strip above it has the colour of its header. */
  hasColoredHeader?: boolean
  /** Loads each time that it is opened. The others stay as they were left. */
  startsAnew?: boolean
  Page: ComponentType<PageProps>
}

/**
 * The position in this list is the tab's number everywhere: in `index`, in `visited` and in the
 * `index` prop. Home has to stay first, because the back button returns to 0. The unread badge
 * finds its tab by the name 'icon-bell'.
 */
const tabs: Tab[] = [
  {
    iconName: 'home',
    label: 'nav_bar.home',
    event: 'click_home',
    hasColoredHeader: true,
    Page: HomeContainer,
  },
  {
    iconName: 'icon-bell',
    label: 'nav_bar.notifications',
    event: 'click_notifications',
    // The number on it counts what has come since.
    startsAnew: true,
    Page: NotificationsContainer,
  },
  {
    iconName: 'profile',
    label: 'nav_bar.my_profile',
    event: 'click_my_profile',
    hasColoredHeader: true,
    Page: ProfileContainer,
  },
]

/** The screen of a signed-in user: three tabs, and the side menu behind them. */
export default function NavBarContainer({ index: firstTab = 0 }: { index?: number }) {
  const logout = useLogout()
  const { busy, track } = useCall()
  const unread = useAppSelector((state) => state.notificationReducer.unread)
  const { background } = useHeaderColors()
  const [index, setIndex] = useState(firstTab)
  // Grows and never shrinks. Starting at tab 1 and then showing 0 and 2 gives [1, 0, 2]: home
  // stays mounted but hidden, so it keeps its state, while notifications is unmounted because it
  // starts anew.
  const [visited, setVisited] = useState([firstTab])
  const [drawerOpen, setDrawerOpen] = useState(false)
  const isOnTop = useIsOnTop()
  // Whoever comes back from what the menu has opened is done with it.
  if (drawerOpen && !isOnTop) setDrawerOpen(false)

  function show(tab: number) {
    setIndex(tab)
    if (!visited.includes(tab)) setVisited([...visited, tab])
  }

  // Runs once on mounting, and what `followAddress` returns becomes the effect's cleanup.
  useEffect(() => followAddress(), [])

  // Also runs for the tab shown first, so its click event is logged without a tap.
  useEffect(() => {
    firebaseSetCurrentScreen('home_screen', 'HomeScreen')
    firebaseLogEvent(tabs[index]?.event ?? '')
  }, [index])

  // Serves the back button only. The side menu's own `onClose` just changes the state and logs
  // nothing.
  function closeDrawer() {
    setDrawerOpen(false)
    firebaseSetCurrentScreen('menu_screen', 'MenuScreen')
    firebaseLogEvent('click_menu_close')
  }
  // On the home tab this is undefined, so no handler of this screen takes the back button there.
  // An open drawer comes first: back closes it and leaves the tab as it is.
  const leaveTab = index === 0 ? undefined : () => show(0)
  useBackButton(drawerOpen ? closeDrawer : leaveTab)

  // The answer is logged either way, before the logout begins; a cancelled question changes
  // nothing else.
  async function logOut() {
    const isSure = await confirm(t('nav_bar.logout_alert'))
    firebaseSetCurrentScreen('menu_screen', 'MenuScreen')
    firebaseLogEvent(isSure ? 'click_yes_logout' : 'click_cancel_logout')
    if (isSure) await track(logout())
  }

  return (
    <ScreenLayout
      disableHeader
      headerText={tabs[index] && t(tabs[index].label)}
      statusBarColor={tabs[index]?.hasColoredHeader ? background : undefined}
      busy={busy}
      firebase={{ sceneName: 'nav_bar_container', className: 'NavBarContainer', logEvent: 'view_nav_bar_container' }}
    >
      <SideMenu isOpen={drawerOpen} onClose={() => setDrawerOpen(false)} menu={<MenuScreen onLogOut={logOut} />}>
        {tabs.map(({ label, startsAnew, Page }, tab) =>
          tab === index || (visited.includes(tab) && !startsAnew) ? (
            <View key={label} style={tab === index ? styles.page : styles.hidden}>
              <Page openDrawer={() => setDrawerOpen(true)} />
            </View>
          ) : null,
        )}
        <TabBar
          tabs={tabs.map(({ iconName, label }) => ({
            iconName,
            label: t(label),
            badge: iconName === 'icon-bell' ? unread : 0,
          }))}
          selected={index}
          onSelect={show}
        />
      </SideMenu>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
})
