import { FlatList, StyleSheet } from 'react-native'

import { companyActionExecute } from '../../actions/company'
import { list } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { device } from '../../platform/device'
import { open } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { EmptyState } from '../../ui/EmptyState'
import { followLink } from '../../ui/followLink'
import { ListRow } from '../../ui/ListRow'
import { LoadFailure } from '../../ui/LoadFailure'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { type ToolListEntry, toolListEntry } from './ToolListEntry'

function storeLinkOf({ app_store_link, play_store_link }: ToolListEntry): string {
  if (device.platform === 'ios') return app_store_link
  return device.platform === 'android' ? play_store_link : ''
}

function toolsNavigation(tool: ToolListEntry) {
  firebaseLogEvent(`click_${tool.name.replaceAll(' ', '_').toLowerCase()}_resource`)
  if (tool.name !== 'Directory') return followLink(storeLinkOf(tool) || tool.link)
  firebaseLogEvent('click_directory_resources')
  open('ToolListDirectoryContainer', { directoryChild: tool.content })
}

/** What the company recommends to its people. */
export default function ToolListContainer() {
  const { busy, call } = useCall()
  /** Of an earlier visit. */
  const known = useAppSelector((state) => state.companyReducer.companyToolsList)
  const { data, failure, reload } = useLoad(() =>
    call(companyActionExecute, 'get_companyToolsList').then(as(list(toolListEntry))),
  )
  const tools = (data ?? list(toolListEntry)(known)).filter(({ is_active }) => is_active)

  return (
    <ScreenLayout
      headerText={t('tool_list.quick_links')}
      busy={busy && tools.length === 0}
      backEvent="click_back_resources_screen"
      firebase={{ sceneName: 'resources_screen', className: 'ResourcesScreen', logEvent: 'view_resources_screen' }}
    >
      <FlatList
        data={tools}
        keyExtractor={({ name }, index) => `${index} ${name}`}
        renderItem={({ item }) => (
          <ListRow
            left={item.icon ? <Picture source={item.icon} style={styles.icon} /> : null}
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
