import { FlatList, Image, StyleSheet } from 'react-native'

import { companyActionExecute } from '../../actions/company'
import { isOn } from '../../api/byValue'
import { asRecords, recordsFrom } from '../../api/replyShapes'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { device } from '../../platform/device'
import { open, useScene } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { EmptyState } from '../../ui/EmptyState'
import { followLink } from '../../ui/followLink'
import { ListRow } from '../../ui/ListRow'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'
import type { ToolListDirectoryEntry, ToolListEntry } from './ToolListEntry'

const storeLinkOf = (tool: ToolListEntry) =>
  ({ ios: tool.app_store_link, android: tool.play_store_link })[String(device.platform)]

function toolsNavigation(tool: ToolListEntry) {
  firebaseLogEvent(`click_${tool.name.replaceAll(' ', '_').toLowerCase()}_resource`)
  if (tool.name !== 'Directory') return followLink(storeLinkOf(tool) || tool.link)
  firebaseLogEvent('click_directory_resources')
  open('ToolListDirectoryContainer', {
    directoryChild: recordsFrom<ToolListDirectoryEntry>(tool.content, 'title', 'email', 'contact_number'),
  })
}

/** What the company recommends to its people. */
export default function ToolListContainer() {
  const scene = useScene()
  const { busy, call } = useCall()
  /** Of an earlier visit. */
  const known = useAppSelector((state) => state.companyReducer.companyToolsList)
  const { data, failure, reload } = useLoad(() =>
    call(companyActionExecute, 'get_companyToolsList').then(asRecords<ToolListEntry>('name')),
  )
  const tools = (data ?? recordsFrom<ToolListEntry>(known, 'name')).filter(({ is_active }) => isOn(is_active))

  return (
    <ScreenLayout
      headerText={t('tool_list.quick_links')}
      busy={busy && tools.length === 0}
      onBack={() => {
        firebaseLogEvent('click_back_resources_screen')
        scene.close()
      }}
      firebase={{ sceneName: 'resources_screen', className: 'ResourcesScreen', logEvent: 'view_resources_screen' }}
    >
      <FlatList
        data={tools}
        keyExtractor={({ name }, index) => `${index} ${name}`}
        renderItem={({ item }) => (
          <ListRow
            left={item.icon ? <Image source={{ uri: item.icon }} style={styles.icon} alt="" /> : null}
            title={item.name}
            iconName="arrow-right"
            onPress={() => void toolsNavigation(item)}
          />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={data ? <EmptyState /> : null}
        contentContainerStyle={styles.list}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  icon: { width: 36, height: 36, borderRadius: 18 },
})
