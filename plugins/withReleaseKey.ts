import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins'

const KEYS = '    signingConfigs {\n'
const RELEASE = /(buildTypes \{[^]*release \{[^]*?signingConfig signingConfigs\.)debug/

const quote = (text: string) => `'${text.replace(/['\\]/g, '\\$&')}'`

/** What opens the key comes from the environment of the build. */
const signingWith = (path: string) => `        release {
            storeFile new File(projectRoot).toPath().resolve(${quote(path)}).toFile()
            storePassword System.getenv('TAVLO_KEYSTORE_PASSWORD')
            keyAlias System.getenv('TAVLO_KEY_ALIAS')
            keyPassword System.getenv('TAVLO_KEY_PASSWORD') ?: System.getenv('TAVLO_KEYSTORE_PASSWORD')
        }
`

/** Signs releases for Android with the company's own key. Generated projects sign them with one that everybody has. */
const withReleaseKey: ConfigPlugin<string | undefined> = (config, path) => {
  if (!path) return config
  return withAppBuildGradle(config, (project) => {
    const { contents } = project.modResults
    if (!contents.includes(KEYS) || !RELEASE.test(contents))
      throw new Error('The generated project signs its releases in another way')
    project.modResults.contents = contents.replace(KEYS, () => KEYS + signingWith(path)).replace(RELEASE, '$1release')
    return project
  })
}

export default withReleaseKey
