/*
 * Loads the company's folders and lists the active ones. A press goes through `openFolder`, which
 * logs certain folders by their name and then opens the document list with the whole folder
 * record.
 */
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { fetchFolders, type Folder } from './CompanyDocument'
import { FolderRow } from './DocumentRow'

function openFolder(folder_data: Folder) {
  const { name } = folder_data
  // The two tests are independent, so one folder may log both events, one or neither. This one
  // finds the English words anywhere in the name, in any letter case; the next wants the whole
  // name to equal the text in the user's language.
  if (name.toLowerCase().includes('compliance sign-off documents')) firebaseLogEvent('view_sign_off_documents')
  if (name === t('document.sign_off_document')) firebaseLogEvent('click_compliance_sign_off_documents')
  open('DocumentListContainer', { folder_data })
}

/** The folders in which the company keeps documents for its people. */
export default function FolderListContainer() {
  const { call } = useCall()
  // All fetched folders stay in `data`; inactive ones are dropped only when the list is drawn.
  // Before there is data, `items` is undefined and not an empty list.
  const folders = useLoad(() => fetchFolders(call))
  return (
    <ScreenLayout
      headerText={t('document.document_manager')}
      firebase={{
        sceneName: 'document_manager_screen',
        className: 'DocumentManagerScreen',
        logEvent: 'view_document_manager_screen',
      }}
    >
      <LoadedList
        load={folders}
        items={folders.data?.filter(({ is_active }) => is_active)}
        keyOf={({ id }) => String(id)}
        renderItem={(folder) => <FolderRow folder={folder} onPress={() => openFolder(folder)} />}
      />
    </ScreenLayout>
  )
}
