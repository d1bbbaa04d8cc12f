/*
 * Shows one document and, where it is required, a bar for signing it. The document comes from a
 * list or is looked up by the ids of a message, and `useLoad` fetches it through `findDocument`.
 * Signing goes in steps: showing or downloading the file sets `seenFile`, this enables the tick
 * box, the tick enables the button, and the button runs `signOff`. What was seen and signed is
 * remembered by the file's link without its query, so it holds for that file alone.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { companyActionExecute } from '../../actions/company'
import type { Id } from '../../api/byValue'
import { maybe, record, type ValueOf } from '../../api/readers'
import { recordsMayHaveChanged, useRecordChanges } from '../../api/recordChanges'
import { doneIf, onlyIf } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { extensionOf, fileNameAt, viewerOf } from '../../platform/fileKindOf'
import { useScene } from '../../platform/navigation'
import { withoutQuery } from '../../platform/withoutQuery'
import { t } from '../../texts/translator'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { confirm, notify, notifyFailure } from '../../ui/dialogs'
import { EmptyState } from '../../ui/EmptyState'
import { LoadFailure } from '../../ui/LoadFailure'
import { nameFromTitle } from '../../ui/fileNames'
import { shareDocument } from '../../ui/openDocument'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { ServerFile } from '../../ui/ServerFile'
import { Spinner } from '../../ui/Spinner'
import { TickBox } from '../../ui/TickBox'
import { type CompanyDocument, companyDocument, findDocument, folder, identifierOf, kindOf } from './CompanyDocument'
import { ProtectedPdf } from './ProtectedPdf'

/** The document and its folder, where a list has them. */
export const reads = record({ view_document: maybe(companyDocument), folder_data: maybe(folder) })

interface Props extends ValueOf<typeof reads> {
  /** A message knows no more than these. */
  isDeepLink?: boolean
  /**
   * Read only for what `view_document` and `folder_data` leave out; a record handed over by a list
   * goes before these ids.
   */
  documentData?: { document_id?: Id; folder_id?: Id; is_custom?: boolean }
}

/** One document, to be read, kept and signed. */
export default function DocumentViewContainer({ view_document, folder_data, documentData = {} }: Props) {
  const scene = useScene()
  const { busy, call, callQuietly, track } = useCall()
  const { document_id, folder_id, is_custom } = documentData
  // Without a folder record one is built from the ids alone, by the same reader that reads the
  // server's folders. The next line does the same for the document, so the rest of the screen need
  // not know how it was opened.
  const place = folder_data ?? folder({ id: folder_id, is_custom })
  const documentId = identifierOf(view_document ?? companyDocument({ id: document_id }))
  const {
    data: selectedDoc,
    isCurrent,
    failure,
    reload,
    sendAsSeen,
  } = useLoad(() => findDocument(callQuietly, place, documentId, scene.isOpen), undefined, view_document)
  useRecordChanges(reload)
  /** The company may put another one in its place. */
  const file = withoutQuery(selectedDoc?.attachment_link ?? '')
  /** What has been shown here, or downloaded: nobody signs what they had no chance to read. */
  const [seenFile, setSeenFile] = useState<string>()
  // Holds the link and not a yes or no, so that a replaced file is not taken as signed: after
  // signing "a.pdf", a reload that brings "b.pdf" makes the comparison false, and only the
  // record's own `is_signed` counts. Both states start undefined, which never equals `file`, as
  // that is a string even where the document has no link.
  const [signedFile, setSignedFile] = useState<string>()

  async function signOff(): Promise<void> {
    firebaseLogEvent('click_confirm_statutory_documents')
    // The question names the document in its note. If the user declines, the cancellation is
    // logged and nothing is sent.
    if (!(await confirm(t('document.view_document.sign_document_alert'), { note: selectedDoc?.name }))) {
      return firebaseLogEvent('click_cancel_statutory_documents')
    }
    firebaseLogEvent('click_sign_sign_off_documents')
    const id = selectedDoc && identifierOf(selectedDoc)
    // A function, so nothing is sent until `sendAsSeen` calls it. Beside the request itself,
    // `doneIf` gets a way to look the document up again, which goes by the `is_signed` of the
    // record found.
    const sign = () =>
      doneIf(
        () => findDocument(call, place, documentId, scene.isOpen).then(onlyIf((now) => now?.is_signed)),
        call(companyActionExecute, 'put_companySignOffDocument', { id, sign_off_document_id: id }),
      )
    const reply = await track(sendAsSeen(sign))
    // After a refusal the document may have been changed, or taken away.
    recordsMayHaveChanged(reply)
    // A failed signing ends here, after the news of a possible change has gone out but before
    // `signedFile` is set. The bar is therefore not marked as signed on the strength of a request
    // that failed.
    if (!reply.ok) return notifyFailure(reply, t('common.error'))
    // `file` is the link from the render in which the button was pressed. If a reload brings
    // another file while the reply is awaited, the mark still belongs to the one the user signed.
    setSignedFile(file)
    // The reply's own words are preferred; the standard text stands in where there are none.
    await notify(t('common.success'), reply.body.words ?? t('document.view_document.document_signed'))
  }

  async function download({ attachment, attachment_link, name }: CompanyDocument) {
    firebaseLogEvent('click_download_sign_off_documents')
    firebaseLogEvent('click_download_documents')
    // With `||` an empty `attachment` also falls through to the second choice: a name made from
    // the title and the ending found in the link.
    const fileName = attachment || nameFromTitle(name, extensionOf(fileNameAt(attachment_link)))
    // The file counts as seen only if sharing gives a true result. For a kind without a viewer
    // this is the one way to enable the tick box, as `onShown` is never called there.
    if (await track(shareDocument(attachment_link, fileName))) setSeenFile(file)
  }

  // Needs a link and no ban on downloading. It governs the button in the header and also which
  // text is shown for a file without a viewer.
  const mayDownload = selectedDoc?.attachment_link && !selectedDoc.disable_download

  function content() {
    // The order of these tests matters. A failure takes the screen only while there is no
    // document, so a reload that fails leaves the one already shown in place. Next comes the
    // spinner, while the answer is not current, and only after that may the screen say that
    // nothing was found.
    if (failure && !selectedDoc) return <LoadFailure message={failure} onRetry={reload} />
    if (!selectedDoc && !isCurrent) return <Spinner size="large" style={{ flex: 1 }} />
    if (!selectedDoc) return <EmptyState emptyStateText={t('helpdesk.no_result')} />
    const { attachment_link, name } = selectedDoc
    if (!attachment_link) return <EmptyState emptyStateText={t('common.please_retry')} />
    const viewer = viewerOf(kindOf(selectedDoc))
    // No viewer exists for this kind. The text depends on whether the user can still download the
    // file or has no way to get at it here.
    if (!viewer) return <EmptyState emptyStateText={t(mayDownload ? 'helpdesk.no_preview' : 'document.no_copy')} />
    return (
      <ServerFile
        viewer={viewer}
        source={attachment_link}
        label={name}
        onShown={() => setSeenFile(file)}
        onRetry={reload}
        Pdf={ProtectedPdf}
      />
    )
  }

  return (
    <ScreenLayout
      headerText={selectedDoc?.name}
      busy={busy}
      actions={
        mayDownload
          ? [
              {
                label: t('accessibility.download'),
                iconName: 'download',
                color: colors.velmoraFontBlue,
                onPress: () => void download(selectedDoc),
              },
            ]
          : []
      }
      firebase={{ sceneName: 'documents_view_screen', className: 'DocumentViewScreen', logEvent: 'view_documents' }}
    >
      <View style={{ flex: 1 }}>{content()}</View>
      {selectedDoc?.is_required ? (
        <SignOffBar
          key={file}
          isSigned={selectedDoc.is_signed || signedFile === file}
          couldBeRead={seenFile === file}
          onSign={() => void signOff()}
        />
      ) : null}
    </ScreenLayout>
  )
}

interface SignOffProps {
  isSigned: boolean
  /**
   * While false the tick box is disabled, and so the sign button is too, since it waits for the
   * tick.
   */
  couldBeRead: boolean
  onSign: () => void
}

/** The employee signs once they have said that they read the document. */
function SignOffBar({ isSigned, couldBeRead, onSign }: SignOffProps) {
  // The bar has the file's link as its `key`, so another file mounts a new bar and this starts at
  // false again. Without the key, a tick given for the former file would carry over to its
  // replacement.
  const [markAsRead, setMarkAsRead] = useState(false)

  // Both directions are logged, under `click_check_box_sign_off_documents` and
  // `click_uncheck_box_sign_off_documents`.
  function tick(isTicked: boolean) {
    firebaseLogEvent(`click_${isTicked ? 'check' : 'uncheck'}_box_sign_off_documents`)
    setMarkAsRead(isTicked)
  }

  return (
    <BottomButtonBar
      buttons={[
        {
          text: t(`document.view_document.${isSigned ? 'document_signed' : 'sign_document'}`),
          iconName: 'tick',
          disabled: isSigned || !markAsRead,
          onPress: onSign,
        },
      ]}
    >
      {isSigned ? null : (
        <TickBox
          label={t('document.view_document.read')}
          checked={markAsRead}
          disabled={!couldBeRead}
          onChange={tick}
        />
      )}
    </BottomButtonBar>
  )
}
