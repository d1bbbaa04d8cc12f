import { appendFile, cp, mkdtemp, readFile, realpath, rm, symlink, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { offline, PROJECT, run } from './run.mjs'

const SOURCES = [
  'app.config.ts',
  'index.ts',
  'metro.config.js',
  'package.json',
  'phones/releaseAccess.ts',
  'plugins',
  'server',
  'src',
]
const LIBRARIES = join(PROJECT, 'node_modules')

/** Xcode and Gradle bundle the code with it. */
const BUNDLER = createRequire(createRequire(import.meta.url).resolve('expo/package.json')).resolve('@expo/cli')
const HERMES_FOLDER = { linux: 'linux64-bin', darwin: 'osx-bin' }[process.platform]

/** Neither Xcode nor Gradle hands over any settings. */
const ENVIRONMENT = { ...offline, EXPO_NO_DOTENV: undefined }

/** Copies the project, with what the README has a company write down for a release. */
async function copyProject(folder) {
  for (const source of SOURCES) await cp(join(PROJECT, source), join(folder, source), { recursive: true })
  await symlink(LIBRARIES, join(folder, 'node_modules'))
  // Metro reads only what it watches.
  await appendFile(join(folder, 'metro.config.js'), `config.watchFolders = [${JSON.stringify(LIBRARIES)}]\n`)
  const settings = /^TAVLO_\w+=[^`]+/m.exec(await readFile(join(PROJECT, 'README.md'), 'utf8'))?.[0]
  if (!settings) throw new Error('README.md has to show the settings of a release: one is made from them here.')
  await writeFile(join(folder, '.env.local'), settings)
  await appendFile(join(folder, 'index.ts'), "import './phones/releaseAccess'\n")
}

/** Runs the build phases of Xcode that bring code and settings into a release. Yields the file that holds the code. */
async function makeIosRelease(project, folder) {
  const env = {
    ...ENVIRONMENT,
    TMPDIR: folder,
    PROJECT_ROOT: project,
    PROJECT_DIR: join(project, 'ios/Pods'),
    CONFIGURATION: 'Release',
    CONFIGURATION_BUILD_DIR: folder,
    UNLOCALIZED_RESOURCES_FOLDER_PATH: 'Tavlo.app',
    BUNDLE_FORMAT: 'shallow',
    ENTRY_FILE: 'index.ts',
    CLI_PATH: BUNDLER,
    BUNDLE_COMMAND: 'export:embed',
    HERMES_CLI_PATH: join(LIBRARIES, 'hermes-compiler/hermesc', HERMES_FOLDER, 'hermesc'),
  }
  const phase = (script) => run('bash', [join(LIBRARIES, script)], { cwd: project, env })
  await phase('react-native/scripts/react-native-xcode.sh')
  await phase('expo-updates/scripts/create-updates-resources-ios.sh')
  return join(folder, 'main.jsbundle')
}

/** Runs what Gradle does to the same end. */
async function makeAndroidRelease(project, folder) {
  const task = (...args) => run(process.execPath, args, { cwd: project, env: { ...ENVIRONMENT, TMPDIR: folder } })
  const code = join(folder, 'index.android.bundle')
  const output = ['--bundle-output', code, '--assets-dest', folder]
  const options = ['--platform', 'android', '--entry-file', 'index.ts', '--dev', 'false', '--minify', 'false']
  await task(BUNDLER, 'export:embed', ...options, ...output)
  const resources = join(LIBRARIES, 'expo-updates/utils/build/createUpdatesResources.js')
  await task(resources, 'android', project, folder, 'all', 'index.ts')
  return code
}

/** Lets each platform have its own copy and cache: the tools empty the cache, which other steps may be using. */
async function inScratch(makeRelease, destination) {
  const scratch = await realpath(await mkdtemp(join(tmpdir(), 'tavlo-release-')))
  try {
    await copyProject(join(scratch, 'project'))
    await cp(await makeRelease(join(scratch, 'project'), scratch), destination)
  } finally {
    await rm(scratch, { recursive: true, force: true })
  }
}

/**
 * Makes a release for each phone from the settings in .env.local alone, as far as that goes without Xcode and Gradle. The
 * folder then holds the code of both: `ios.js` and `android.js`.
 */
export async function makeReleases(folder) {
  await Promise.all([
    inScratch(makeIosRelease, join(folder, 'ios.js')),
    inScratch(makeAndroidRelease, join(folder, 'android.js')),
  ])
}
