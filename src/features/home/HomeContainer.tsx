/*
 * Puts together the home tab: the header, the grid of modules, and the news and store banners for
 * those who have them. `useHomeModules` supplies what to show, and the grid gives way to a failure
 * message or a placeholder as long as there are no tiles. On mounting, the screen also registers
 * the device for push messages and counts unread ones, neither of which holds up the display.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { userActionExecute } from '../../actions/user'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { device, readUniqueId } from '../../platform/device'
import { open } from '../../platform/navigation'
import { acceptMessages } from '../../platform/push'
import { storage } from '../../platform/storage'
import { t } from '../../texts/translator'
import { LoadFailure } from '../../ui/LoadFailure'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'
import { useScreenView } from '../../ui/useScreenView'
import { fetchUnread } from '../notifications/inbox'
import { HomeHeader } from './HomeHeader'
import { ModuleGrid } from './ModuleGrid'
import { ModuleGridPlaceholder } from './ModuleGridPlaceholder'
import { MoreModulesSheet } from './MoreModulesSheet'
import { NewsStrip } from './NewsStrip'
import { useHomeModules } from './useHomeModules'

/** Milliseconds after which the sheet with more modules stands still. */
const RISING = 400

export default function HomeContainer({ openDrawer }: { openDrawer: () => void }) {
  const { call } = useCall()
  // `tiles` is looked at before `failure`, so a failure with tiles at hand leaves the grid in
  // place. News and store depend on their own flags and can show beside a placeholder.
  const { tiles, favourites, hasNews, hasStore, failure, reload } = useHomeModules()
  const [isMoreOpen, setIsMoreOpen] = useState(false)
  useScreenView({ sceneName: 'home_screen', className: 'HomeScreen', logEvent: 'view_home_screen' })

  /** From now on push messages for the user come to this device. */
  const registerDevice = useEffectEvent(async () => {
    // A fresh token is stored at once, which makes it the fallback for a later start that gets
    // none.
    const fresh = await acceptMessages()
    if (fresh) await storage.save('push_token', fresh)
    // The last one may still do where the messaging service doesn't answer.
    const token = fresh ?? (await storage.get('push_token'))
    // Without a fresh or a stored token there is nothing to register, and no call is made.
    if (!token) return
    await call(userActionExecute, 'post_device_id', {
      device_id: await readUniqueId(),
      device_type: device.model,
      token,
    })
  })

  /** The inbox tab shows how much is waiting before it is first opened. */
  const countUnread = useEffectEvent(() => fetchUnread(call))

  // The sheet gets the tiles from the eighth on, by `slice(7)`: of 11 tiles, the last four. The
  // import waits for `RISING` so that loading doesn't disturb the sheet's movement.
  function openMore() {
    setIsMoreOpen(true)
    // What "Edit Favourites" needs is large, and comes before it is wanted. Failing that, the scene asks for it again.
    setTimeout(() => import('./MoreModulesContainer').catch(() => {}), RISING)
  }

  // Runs once per mount. Both functions are effect events, so they see current values without
  // being dependencies, and they run side by side: a slow token doesn't delay the count.
  useEffect(() => {
    void registerDevice()
    void countUnread()
  }, [])

  return (
    <View style={styles.page}>
      <HomeHeader openDrawer={openDrawer} />
      <ScrollView contentContainerStyle={styles.content}>
        {tiles ? (
          <ModuleGrid tiles={tiles} onMore={openMore} />
        ) : failure ? (
          <LoadFailure message={failure} onRetry={reload} />
        ) : (
          <ModuleGridPlaceholder />
        )}
        {hasNews ? <NewsStrip /> : null}
        {hasStore ? (
          <Touchable
            role="button"
            aria-label={t('store.title')}
            onPress={() => {
              firebaseLogEvent('click_shop_now_home_banner_services')
              open('StoreCategoryContainer')
            }}
            style={styles.store}
          >
            <Picture
              source={require('../../resources/assets/store-banner.png')}
              resizeMode="cover"
              style={styles.banner}
            />
          </Touchable>
        ) : null}
      </ScrollView>
      {tiles && favourites ? (
        <MoreModulesSheet
          visible={isMoreOpen}
          tiles={tiles.slice(7)}
          onDismiss={() => setIsMoreOpen(false)}
          onEditFavourites={() => {
            // Without this the flag would stay true behind the new scene, and the sheet with it.
            setIsMoreOpen(false)
            open('MoreModulesContainer', { tiles, favourites })
          }}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, paddingVertical: 20 },
  store: { marginHorizontal: 20, borderRadius: 10 },
  banner: { width: '100%', height: 100 },
})
