import { useEffect, useEffectEvent } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { open, useIsOnTop, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { Heading } from '../../ui/Heading'
import { LoadFailure } from '../../ui/LoadFailure'
import { RefreshControl } from '../../ui/RefreshControl'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { OccupancyBadge } from './OccupancyBadge'
import { type ActiveSpaceCheckin, fetchSpaces, type SpaceEntry } from './Space'

/** Where the user can sit today. Who is checked in already sees that instead. */
export default function SpacesContainer() {
  const scene = useScene()
  const { busy, call } = useCall()
  const isOnTop = useIsOnTop()
  const { data, failure, reload } = useLoad(() => fetchSpaces(call))
  const running = data?.running
  const showRunning = useEffectEvent((checkInDetail: ActiveSpaceCheckin) => {
    scene.replace('SpacesCheckin', { checkInDetail })
  })
  useEffect(() => {
    if (running && isOnTop) showRunning(running)
  }, [running, isOnTop])
  useRecordChanges(reload)
  const spaces = running ? undefined : data?.spaces

  return (
    <ScreenLayout headerText={t('space.title')} busy={busy && !data}>
      <FlatList
        data={spaces}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <SpaceCard space={item} />}
        ListHeaderComponent={
          <>
            {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
            {spaces?.length ? <Heading textStyle={styles.heading}>{t('space.available_space')}</Heading> : null}
          </>
        }
        ListEmptyComponent={spaces ? <EmptyState /> : null}
        refreshControl={<RefreshControl refreshing={busy && Boolean(data)} onRefresh={reload} />}
        contentContainerStyle={styles.list}
      />
    </ScreenLayout>
  )
}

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
  list: { flexGrow: 1, paddingBottom: 20 },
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
