import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
} from 'expo-updates'

export interface AppUpdate {
  /** The application may not be used without it. */
  isMandatory: boolean
  /**
   * Fetches the update, reports how much of it has come as a share of 1, and starts the application anew with it. Raises
   * when it can't be had, or when nobody entitled to has signed it.
   */
  install: (onProgress: (share: number) => void) => Promise<void>
}

async function install(onProgress: (share: number) => void): Promise<void> {
  const subscription = addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress))
  try {
    await fetchUpdateAsync()
    await reloadAsync()
  } finally {
    subscription.remove()
  }
}

/** The update that waits for this installation; none where it has no address to ask, or when that can't be reached. */
export async function findUpdate(): Promise<AppUpdate | undefined> {
  if (!isEnabled) return
  const found = await checkForUpdateAsync().catch(() => undefined)
  if (!found?.isAvailable && !found?.isRollBackToEmbedded) return
  const published = found.manifest && 'extra' in found.manifest ? found.manifest.extra?.expoClient?.extra : undefined
  return { isMandatory: published?.isMandatoryUpdate === true, install }
}
