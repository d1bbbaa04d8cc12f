type LoadCode = (path: string) => Promise<void>

const global = globalThis as { __loadBundleAsync?: LoadCode }
const load = global.__loadBundleAsync

/** What several scenes share, but not the first one, comes with the first scene that is fetched. */
const shared = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content

if (load && shared) {
  global.__loadBundleAsync = async (path) => {
    await Promise.all([load(shared), load(path)])
  }
}
