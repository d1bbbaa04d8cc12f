/*
 * Shows contacts with what can be followed, written to or called. The entries come as a scene
 * param from the tool list, so nothing is loaded here, and an empty list gives way to the empty
 * state. FlatList spreads each entry into the props of the row component, which decides what to
 * draw.
 */
import { FlatList, StyleSheet, View } from 'react-native'

import { list, record, type ValueOf } from '../../api/readers'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { callAction, followLink, sendEmail } from '../../ui/followLink'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { TextLink } from '../../ui/TextLink'
import { type ToolListDirectoryEntry, toolListDirectoryEntry } from './ToolListEntry'

/**
 * The props of the component are derived from this reader, so a change here changes its signature
 * as well.
 */
export const reads = record({ directoryChild: list(toolListDirectoryEntry) })

/** Whom to write to or to call. */
export default function ToolListDirectoryContainer({ directoryChild }: ValueOf<typeof reads>) {
  return (
    <ScreenLayout
      headerText={t('tool_list.quick_links')}
      backEvent="click_back_resources_directory_screen"
      firebase={{
        sceneName: 'resources_directory_screen',
        className: 'ResourcesDirectoryScreen',
        logEvent: 'view_directory_screen',
      }}
    >
      <FlatList
        data={directoryChild}
        keyExtractor={({ title }, index) => `${index} ${title}`}
        renderItem={({ item }) => <ToolListDirectoryRow {...item} />}
        ListEmptyComponent={
          <EmptyState headingText={t('tool_list.no_resources')} emptyStateText={t('tool_list.resources_list')} />
        }
        contentContainerStyle={styles.list}
      />
    </ScreenLayout>
  )
}

/**
 * A link is labelled with the title, or with its own address when the title is empty; a title
 * without a link is plain text. An empty e-mail or number leaves out its line, so an entry with
 * all fields empty draws a row of padding and border alone.
 */
function ToolListDirectoryRow({ title, link, email, contact_number }: ToolListDirectoryEntry) {
  return (
    <View style={styles.row}>
      {link ? (
        <TextLink text={title || link} onPress={() => void followLink(link)} isLeft />
      ) : title ? (
        <AppText textStyle={styles.title}>{title}</AppText>
      ) : null}
      {email ? <TextLink text={email} onPress={() => void sendEmail(email)} isLeft /> : null}
      {contact_number ? (
        <TextLink text={contact_number} onPress={() => void callAction(contact_number)} isLeft />
      ) : null}
    </View>
  )
}

/**
 * flexGrow lets the content fill the height of the list even when it holds little, which gives the
 * empty state the whole area.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  row: { paddingVertical: 12, paddingHorizontal: 20, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  title: { fontSize: 14, fontWeight: '600' },
})
