import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins'

const PACKAGES = 'PackageList(this).packages.apply {\n'

/** On Android only pages that the application trusts may use the camera and the position. */
const withTrustedPages: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults
    if (!contents.includes(PACKAGES)) throw new Error('The generated project lists its packages in another way')
    // Of two packages with web views the later one counts.
    project.modResults.contents = contents.replace(PACKAGES, `${PACKAGES}          add(TrustedPages())\n`)
    return project
  })

export default withTrustedPages
