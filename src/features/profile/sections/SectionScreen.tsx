/*
 * Frames the sections of a profile screen: it loads the visibility settings and renders its
 * children once the store holds some. Sections such as `RecordSection` take the settings from the
 * store, so nothing is passed down to them. The screen hands in the reads of its records, and one
 * `reload` renews them together with the settings.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { profileSettingsActionExecute } from '../../../actions/profileSettings'
import { type ChangedBy, useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { useAppSelector } from '../../../reducers/store'
import { EmptyState } from '../../../ui/EmptyState'
import { LoadFailure } from '../../../ui/LoadFailure'
import { RefreshControl } from '../../../ui/RefreshControl'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import type { ScreenView } from '../../../ui/useScreenView'
import type { SectionRead } from './RecordSection'

interface Props {
  headerText: string
  firebase: ScreenView
  /** What its sections show. */
  reads: Pick<SectionRead, 'reload' | 'isAwaited'>[]
  children: ReactNode
}

/** A screen of the profile: sections that unfold, as far as the company shows them. */
export function SectionScreen({ headerText, firebase, reads, children }: Props) {
  const { call } = useCall()
  const settings = useLoad(() => call(profileSettingsActionExecute, 'get_visibilityInfo'))
  // Settings already in the store let the sections show at once while newer ones load. The screen
  // is therefore busy only without any; after that the refresh control shows the waiting. An empty
  // list counts as unknown, so a load that brings none ends in `EmptyState`.
  const isKnown = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo.length > 0)

  const all = [settings, ...reads]

  // Runs on a pull, on a retry and on changed records. `by` goes on to each read as it came.
  function reload(by?: ChangedBy) {
    for (const read of all) read.reload(by)
  }
  useRecordChanges(reload)

  return (
    <ScreenLayout headerText={headerText} busy={settings.isAwaited && !isKnown} firebase={firebase}>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={isKnown && all.some(({ isAwaited }) => isAwaited)} onRefresh={reload} />
        }
        contentContainerStyle={styles.page}
      >
        {isKnown ? (
          children
        ) : settings.failure ? (
          <LoadFailure message={settings.failure} onRetry={reload} />
        ) : settings.body ? (
          <EmptyState />
        ) : null}
      </ScrollView>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: 24 } })
