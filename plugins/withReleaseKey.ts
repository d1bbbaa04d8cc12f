import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins'

const KEYS = '    signingConfigs {\n'
const RELEASE = /(buildTypes \{[^]*release \{[^]*?signingConfig signingConfigs\.)debug/

/** Where the key lies and what opens it comes from the environment of the build. */
const KEY = `        release {
            storeFile new File(projectRoot).toPath().resolve(System.getenv('TAVLO_KEYSTORE')).toFile()
            storePassword System.getenv('TAVLO_KEYSTORE_PASSWORD')
            keyAlias System.getenv('TAVLO_KEY_ALIAS')
            keyPassword System.getenv('TAVLO_KEY_PASSWORD') ?: System.getenv('TAVLO_KEYSTORE_PASSWORD')
        }
`

/** Signs releases for Android with the company's own key. Generated projects sign them with one that everybody has. */
const withReleaseKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    const { contents } = project.modResults
    if (!contents.includes(KEYS) || !RELEASE.test(contents))
      throw new Error('The generated project signs its releases in another way')
    project.modResults.contents = contents.replace(KEYS, KEYS + KEY).replace(RELEASE, '$1release')
    return project
  })

export default withReleaseKey
