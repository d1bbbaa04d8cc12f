import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins'

/** The line of a generated file that starts the root component, with the name that generated projects take for it. */
const STARTS_ANDROID = 'getMainComponentName(): String = "main"'
const STARTS_IOS = 'withModuleName: "main"'

function rename(source: string, line: string, name: string): string {
  if (!source.includes(line)) throw new Error(`The generated project doesn't hold the line ${line}`)
  return source.replace(line, line.replace('main', name))
}

/** Has the generated projects start the root component under the name that it is registered with. */
const withRegisteredName: ConfigPlugin<string> = (config, name) => {
  const android = withMainActivity(config, (project) => {
    project.modResults.contents = rename(project.modResults.contents, STARTS_ANDROID, name)
    return project
  })
  return withAppDelegate(android, (project) => {
    project.modResults.contents = rename(project.modResults.contents, STARTS_IOS, name)
    return project
  })
}

export default withRegisteredName
