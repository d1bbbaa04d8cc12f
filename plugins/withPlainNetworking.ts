/*
 * Adds lines to the main application on Android and to the app delegate on iOS that set up
 * networking at the start. Each addition goes right behind a known line of the generated source,
 * and a missing line stops the generation with an error.
 */
import { type ConfigPlugin, withAppDelegate, withMainApplication } from 'expo/config-plugins'

/**
 * These must match the generated lines exactly, with their indentation and line break, since the
 * additions start on the line after.
 */
const STARTS_ANDROID = '    super.onCreate()\n'
const STARTS_IOS = '    let delegate = ReactNativeDelegate()\n'
const IMPORTS = 'import com.facebook.react.PackageList\n'

const WHY = '    // Replies hold what people earn. The phone would keep them on its disk, also after a logout.\n'

/** The last line removes what earlier versions have left. */
const ANDROID = `${WHY}    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      val connections = okhttp3.ConnectionPool()
      OkHttpClientProvider.createClientBuilder().connectionPool(connections).addInterceptor(SentOnce(connections)).build()
    })
    cacheDir.resolve("http-cache").deleteRecursively()
`
/** The first line removes what earlier versions have left. */
const IOS = `${WHY}    URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)
`

/**
 * Only the first occurrence counts. The added lines must not hold patterns such as $& or $1, which
 * replace would fill in.
 */
function insert(source: string, place: string, lines: string): string {
  if (!source.includes(place)) throw new Error(`The generated project doesn't hold the line ${place}`)
  return source.replace(place, place + lines)
}

/** Has the phone keep nothing of what servers reply, and repeat nothing that it has sent. */
const withPlainNetworking: ConfigPlugin = (config) => {
  const android = withMainApplication(config, (project) => {
    const networking = 'import com.facebook.react.modules.network.OkHttpClient'
    const imports = `${networking}Factory\n${networking}Provider\n`
    const { contents } = project.modResults
    // The imports go in first, then the lines for the start, both into the same source.
    project.modResults.contents = insert(insert(contents, IMPORTS, imports), STARTS_ANDROID, ANDROID)
    return project
  })
  // Builds on the configuration that already holds the Android change; starting from config would
  // lose it.
  return withAppDelegate(android, (project) => {
    project.modResults.contents = insert(project.modResults.contents, STARTS_IOS, IOS)
    return project
  })
}

export default withPlainNetworking
