import { readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins'

const PACKAGES = 'PackageList(this).packages.apply {\n'

/** On Android only pages that the application trusts may use the camera and the position. */
const withTrustedPages: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const { contents, path } = project.modResults
    const [home] = contents.match(/^package .+\n/) ?? []
    if (!home || !contents.includes(PACKAGES))
      throw new Error('The generated project lists its packages in another way')
    writeFileSync(
      join(dirname(path), 'TrustedPages.kt'),
      `${home}\n${readFileSync(join(__dirname, 'TrustedPages.kt'), 'utf8')}`,
    )
    // Of two packages with web views the later one counts.
    project.modResults.contents = contents.replace(PACKAGES, `${PACKAGES}          add(TrustedPages())\n`)
    return project
  })

export default withTrustedPages
