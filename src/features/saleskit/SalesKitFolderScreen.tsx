/*
 * Shows the subfolders and files of one folder in a single list, under a header with the folder's
 * title and buttons. The content is loaded by folder id, while links are fetched only when the
 * user opens or shares something. Each of these actions first passes its reply through dataOf and
 * goes on only with a link in hand. Opening leads to the media viewer, sharing to a document or a
 * text, and a subfolder's row opens the same kind of screen again.
 */
import { StyleSheet, View } from 'react-native'

import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { useSceneTitle } from '../../platform/sceneTitle'
import { shareText } from '../../platform/sharing'
import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { Heading } from '../../ui/Heading'
import { IconButton } from '../../ui/IconButton'
import { Icons } from '../../ui/Icons'
import { ListRow } from '../../ui/ListRow'
import { LoadedList } from '../../ui/LoadedList'
import { shareDocument } from '../../ui/openDocument'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useAnswer } from '../../ui/useAnswer'
import {
  displayAttachmentType,
  displayFileType,
  fetchFileLink,
  fetchPublicLink,
  fetchSalesKit,
  fileNameOf,
  mediaOf,
  type SalesKitFile,
  type SalesKitFolder,
  titleOf,
} from './SalesKit'
import { SalesKitFolderRow } from './SalesKitFolderRow'

/**
 * PushedFile passes this as well, so both go by the same names in analytics.
 */
export const folderView = {
  sceneName: 'sales_kit_product_screen',
  className: 'SalesKitProductScreen',
  logEvent: 'view_product_folder_sales_kits',
}

/** What one folder holds: for the user to look at, and to hand to customers. */
export function SalesKitFolderScreen({ folder }: { folder: SalesKitFolder }) {
  const dataOf = useAnswer()
  const folderId = folder.company_saleskit_folder_id
  const { busy, call, callQuietly, track } = useCall()
  const content = useLoad(() => fetchSalesKit(callQuietly, folderId))
  // Until there is data all three are empty, so the header and the list can be built from the
  // first render.
  const { folders = [], files = [], form: forms = [] } = content.data ?? {}
  // Undefined when the folder has no form, which leaves out the form's button.
  const [form] = forms
  useSceneTitle(titleOf(folder))

  async function openFile(file: SalesKitFile): Promise<void> {
    const link = await dataOf(fetchFileLink(call, file.company_saleskit_file_id))
    if (link) open('MediaViewContainer', mediaOf(call, file, link))
  }

  async function shareFile(file: SalesKitFile): Promise<void> {
    firebaseLogEvent('click_share_product_file_sales_kits')
    // The last argument adds is_share to the query, which asks for a link that others may use;
    // openFile goes without it.
    const link = await dataOf(fetchFileLink(call, file.company_saleskit_file_id, true))
    // A file with an attachment goes out as a document, named after its title; one that is only a
    // link goes out as text.
    if (link) await (file.attachment ? track(shareDocument(link, fileNameOf(file))) : shareText(link))
  }

  async function shareAll(): Promise<void> {
    const link = await dataOf(fetchPublicLink(call, folderId))
    if (!link) return
    // Counted only once there is a link, whereas shareFile counts the press itself.
    firebaseLogEvent('click_share_product_folder_sales_kits')
    await shareText(link)
  }

  const drawFile = (file: SalesKitFile) => {
    // With an attachment, attachment_type 2 gives the PDF glyph; without one, file_type 2 gives
    // the video glyph. Types that have no glyph get a blank view, as wide as the icon's 24, so
    // that titles stay in line.
    const glyph = file.attachment ? displayAttachmentType(file.attachment_type) : displayFileType(file.file_type)
    return (
      <ListRow
        left={glyph ? <Icons name={glyph} size={24} color={colors.velmoraTextGrey} /> : <View style={styles.noGlyph} />}
        title={titleOf(file)}
        truncateMiddle
        iconName="share"
        onPress={() => void openFile(file)}
        iconAction={{
          label: t('accessibility.share', { name: titleOf(file) }),
          onPress: () => void shareFile(file),
        }}
      />
    )
  }

  // Folders and files share one list but not their ids, so the keys carry a prefix: "folder 7" and
  // "file 7" stay apart. The folder id field also decides which kind of row is drawn.
  return (
    <ScreenLayout busy={busy} firebase={folderView}>
      <LoadedList
        load={content}
        items={[...folders, ...files]}
        keyOf={(item) =>
          'company_saleskit_folder_id' in item
            ? `folder ${item.company_saleskit_folder_id}`
            : `file ${item.company_saleskit_file_id}`
        }
        renderItem={(item) =>
          'company_saleskit_folder_id' in item ? <SalesKitFolderRow folder={item} /> : drawFile(item)
        }
        header={
          <View style={styles.header}>
            <Heading level={1} textStyle={styles.title}>
              {titleOf(folder)}
            </Heading>
            <View style={styles.buttons}>
              <IconButton
                buttonText={t('saleskit.share_all')}
                onPress={() => void shareAll()}
                customStyle={[styles.button, styles.share]}
              />
              {form ? (
                <IconButton
                  buttonText={form.title}
                  onPress={() => {
                    // Only this first form is passed on, whole, so the next scene has its title
                    // and fields at hand.
                    firebaseLogEvent('click_leads_form_sales_kit')
                    open('SalesSignUpContainer', { saleskitFormDetails: form })
                  }}
                  customStyle={styles.button}
                />
              ) : null}
            </View>
          </View>
        }
      />
    </ScreenLayout>
  )
}

/**
 * The buttons share their row equally through flex; without a form, the share button takes the
 * full width.
 */
const styles = StyleSheet.create({
  noGlyph: { width: 24 },
  header: { gap: 16, padding: 20 },
  title: { fontSize: 24, fontWeight: '700' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 48, paddingHorizontal: 12 },
  share: { backgroundColor: colors.velmoraCyanBlue },
})
