/*
 * Shows the content of one folder as a paged list in which subfolders and documents are mixed.
 * `usePagedList` loads the pages through `fetchFolder`, and each entry has to pass the sharing
 * test and the header search. A press opens this same scene on a subfolder, or the document scene
 * together with the folder it was found in. News of changed records goes to the list's `update`.
 */
import { record, type ValueOf } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { usePagedList } from '../../api/usePagedList'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { PagedList } from '../../ui/PagedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useHeaderSearch } from '../../ui/useHeaderSearch'
import { fetchFolder, folder, type FolderEntry, identifierOf, isFolder, isShared } from './CompanyDocument'
import { DocumentRow, FolderRow } from './DocumentRow'

/**
 * The prefix keeps the two sorts of entry apart in one list: a folder and a document that both
 * have the identifier 7 become "folder 7" and "document 7".
 */
const keyOf = (entry: FolderEntry) =>
  isFolder(entry) ? `folder ${entry.folder.id}` : `document ${identifierOf(entry.document)}`

const nameOf = (entry: FolderEntry) => (isFolder(entry) ? entry.folder : entry.document).name

export const reads = record({ folder_data: folder })

/** What one folder holds. */
export default function DocumentListContainer({ folder_data }: ValueOf<typeof reads>) {
  const { call } = useCall()
  const search = useHeaderSearch({ placeholder: t('document.search_placeholder') })
  const list = usePagedList({
    query: String(folder_data.id),
    load: (page) => fetchFolder(call, folder_data, page),
    keyOf,
    // Both tests have to hold, so a search never brings up an entry that is not shared from this
    // folder.
    shows: (entry) => isShared(entry, folder_data) && search.finds(nameOf(entry)),
  })
  useRecordChanges(list.update)

  return (
    <ScreenLayout headerText={t('document.document_list')} search={search}>
      <PagedList
        list={list}
        renderItem={(entry) =>
          isFolder(entry) ? (
            <FolderRow
              folder={entry.folder}
              onPress={() => open('DocumentListContainer', { folder_data: entry.folder })}
            />
          ) : (
            <DocumentRow
              document={entry.document}
              onPress={() => open('DocumentViewContainer', { view_document: entry.document, folder_data })}
            />
          )
        }
      />
    </ScreenLayout>
  )
}
