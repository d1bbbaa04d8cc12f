/*
 * Lists the spaces with their occupancy and opens the one that is tapped. A single load yields the
 * spaces and, if there is one, the running check-in. With a running check-in nothing is listed and
 * `SpacesCheckin` replaces this screen; a tapped card opens the same screen with its space
 * instead. Changed records load everything again.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { open, useIsOnTop, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Heading } from '../../ui/Heading'
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { OccupancyBadge } from './OccupancyBadge'
import { type ActiveSpaceCheckin, fetchSpaces, type SpaceEntry } from './Space'

/** Where the user can sit today. Who is checked in already sees that instead. */
export default function SpacesContainer() {
  const scene = useScene()
  const { call } = useCall()
  const isOnTop = useIsOnTop()
  const load = useLoad(() => fetchSpaces(call))
  const running = load.data?.running
  // As an effect event it uses the current `scene` without making the effect below run whenever
  // that changes.
  const showRunning = useEffectEvent((checkInDetail: ActiveSpaceCheckin) => {
    scene.replace('SpacesCheckin', { checkInDetail })
  })
  // A reload may find a check-in while another screen covers this one. The replacement then waits,
  // and since `isOnTop` is a dependency, it happens when the user comes back.
  useEffect(() => {
    if (running && isOnTop) showRunning(running)
  }, [running, isOnTop])
  useRecordChanges(load.reload)
  // Undefined as long as there is no data; the heading is left out then, and also over an empty
  // list.
  const spaces = load.data?.spaces

  return (
    <ScreenLayout headerText={t('space.title')}>
      {running ? null : (
        <LoadedList
          load={load}
          items={spaces}
          keyOf={({ id }) => String(id)}
          renderItem={(space) => <SpaceCard space={space} />}
          header={spaces?.length ? <Heading textStyle={styles.heading}>{t('space.available_space')}</Heading> : null}
        />
      )}
    </ScreenLayout>
  )
}

/**
 * The wording follows `capacity`, the badge `available_capacity`: a space can be called limited
 * and still have no badge.
 */
const SpaceCard = ({ space }: { space: SpaceEntry }) => (
  <Touchable role="button" onPress={() => open('SpacesCheckin', { checkInList: space })} style={styles.card}>
    <View style={styles.texts}>
      <AppText numberOfLines={1} textStyle={styles.name}>
        {space.name}
      </AppText>
      <AppText textStyle={styles.capacity}>
        {t(space.capacity === 0 ? 'space.unlimited' : 'space.limited') + t('space.capacity')}
      </AppText>
    </View>
    <OccupancyBadge space={space} />
  </Touchable>
)

const styles = StyleSheet.create({
  heading: { paddingVertical: 12, paddingHorizontal: 20, fontWeight: '700' },
  card: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    marginHorizontal: 20,
    padding: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.velmoraBorderGrey,
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  name: { fontSize: 14, fontWeight: '600' },
  capacity: { fontSize: 12, color: colors.velmoraTextGrey },
})
