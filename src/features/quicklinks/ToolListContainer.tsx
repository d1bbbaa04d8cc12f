/*
 * Lists the active tools and sends a pressed one to its store page, its web link or its directory
 * of contacts. The list is asked of the server; until data is there, the copy in the company
 * reducer is shown, put through the same reader so that both have one shape. A press runs
 * toolsNavigation, which logs first and then leaves the list.
 */
import { StyleSheet } from 'react-native'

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
import { followLink } from '../../ui/followLink'
import { ListRow } from '../../ui/ListRow'
import { LoadedList } from '../../ui/LoadedList'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { type ToolListEntry, toolListEntry } from './ToolListEntry'

function storeLinkOf({ app_store_link, play_store_link }: ToolListEntry): string {
  if (device.platform === 'ios') return app_store_link
  return device.platform === 'android' ? play_store_link : ''
}

function toolsNavigation(tool: ToolListEntry) {
  // A tool named "Travel Desk" is logged as click_travel_desk_resource.
  firebaseLogEvent(`click_${tool.name.replaceAll(' ', '_').toLowerCase()}_resource`)
  // Only the exact name "Directory" leads to contacts. For the others an empty store link gives
  // way to the web link, which is also what platforms besides iOS and Android get.
  if (tool.name !== 'Directory') return followLink(storeLinkOf(tool) || tool.link)
  firebaseLogEvent('click_directory_resources')
  open('ToolListDirectoryContainer', { directoryChild: tool.content })
}

/** What the company recommends to its people. */
export default function ToolListContainer() {
  const { call } = useCall()
  /** Of an earlier visit. */
  const known = useAppSelector((state) => state.companyReducer.companyToolsList)
  const load = useLoad(() => call(companyActionExecute, 'get_companyToolsList').then(as(list(toolListEntry))))
  // A loaded list that is empty still replaces the earlier one, because ?? passes over null and
  // undefined only.
  const tools = (load.data ?? list(toolListEntry)(known)).filter(({ is_active }) => is_active)

  return (
    <ScreenLayout
      headerText={t('tool_list.quick_links')}
      backEvent="click_back_resources_screen"
      firebase={{ sceneName: 'resources_screen', className: 'ResourcesScreen', logEvent: 'view_resources_screen' }}
    >
      <LoadedList
        load={load}
        areKept
        items={tools}
        keyOf={({ name }, index) => `${index} ${name}`}
        renderItem={(tool) => (
          <ListRow
            left={tool.icon ? <Picture source={tool.icon} style={styles.icon} /> : null}
            title={tool.name}
            iconName="arrow-right"
            onPress={() => void toolsNavigation(tool)}
          />
        )}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ icon: { width: 36, height: 36, borderRadius: 18 } })
