import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { useScene } from '../../platform/navigation'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { fetchFileLink, mediaOf, type SalesKitFile } from './SalesKit'
import { folderView } from './SalesKitFolderScreen'

/** Finds the file that a message speaks of, and gives way to it; to all folders when the file is gone. */
export function PushedFile({ file }: { file: SalesKitFile }) {
  const scene = useScene()
  const { busy, call } = useCall()
  const { failure, reload } = useLoad(
    async () => {
      const reply = await fetchFileLink(call, file.company_saleskit_file_id)
      if (reply.body?.status === 404) scene.replace('SalesKitContainer')
      return reply
    },
    (link) => scene.replace('MediaViewContainer', mediaOf(call, file, link)),
  )
  return (
    <ScreenLayout busy={busy} firebase={folderView}>
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
    </ScreenLayout>
  )
}
