/*
 * Writes each Kotlin file beside this plugin into the folder of the generated main application,
 * under the package line found there. The sources here therefore mustn't name a package
 * themselves. The main application itself passes through unchanged.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins'

/** Puts the Kotlin files of this folder into the package of the generated application. */
const withKotlinFiles: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const { contents, path } = project.modResults
    // The match keeps its line break, so the one added below leaves an empty line after the
    // package.
    const [home] = contents.match(/^package .+\n/) ?? []
    if (!home) throw new Error("The generated project doesn't name its package")
    for (const name of readdirSync(__dirname).filter((file) => file.endsWith('.kt'))) {
      writeFileSync(join(dirname(path), name), `${home}\n${readFileSync(join(__dirname, name), 'utf8')}`)
    }
    return project
  })

export default withKotlinFiles
