type LoadCode = (path: string) => Promise<void>

const global = globalThis as { __loadBundleAsync?: LoadCode }
const load = global.__loadBundleAsync

/** What several scenes share, but not the first one, comes before the first scene that is fetched. */
const shared = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content

if (load && shared) {
  global.__loadBundleAsync = async (path) => {
    // A scene that is here before it would run in vain if it was asked for again, and fail for good.
    await load(shared)
    await load(path)
  }
}
