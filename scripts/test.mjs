// Checks everything:     npm test
// or only some steps:    npm test -- types journeys
import { join } from 'node:path'

import { createBlankProject } from './blankProject.mjs'
import { findChromium, installChromium } from './chromium.mjs'
import { exportWeb } from './exportWeb.mjs'
import { makeReleases } from './makeReleases.mjs'
import { PROJECT, run } from './run.mjs'

const inDist = (name) => join(PROJECT, 'dist', name)

async function web() {
  await createBlankProject(inDist('blank'))
  await Promise.all([exportWeb(inDist('web')), exportWeb(inDist('blank/dist'), inDist('blank'))])
}

const playwright = (...options) => run('playwright', ['test', '--config', 'e2e', ...options])

/** Makes the releases for Android and iOS, and does with each what people do with a phone. */
async function phones() {
  await makeReleases(inDist('phones'))
  await playwright('--project', 'android', 'ios', '--workers', '50%')
}

/**
 * The steps of a round run side by side; a round starts when all of the one before have passed. A step yields what is
 * worth reading even though it passed.
 */
const rounds = [
  {
    lint: () => run('eslint', ['.', '--max-warnings', '0']),
    format: () => run('prettier', ['.', '--check', '--log-level', 'warn']),
    types: () => run('tsc', ['--noEmit']),
    unit: () => run('jest', ['--selectProjects', 'application', 'server', '--silent']),
    native: () => run('jest', ['--selectProjects', 'native']),
    async browser() {
      if (!findChromium()) await installChromium()
    },
    web,
    phones,
  },
  { journeys: () => playwright('--project', 'journeys') },
  // Alone, so that nothing else takes the processor.
  { speed: () => playwright('--project', 'speed') },
]
const needs = { journeys: ['browser', 'web'], speed: ['browser', 'web'] }

const names = rounds.flatMap(Object.keys)
const asked = process.argv.slice(2)
const unknown = asked.find((name) => !names.includes(name))
if (unknown) {
  console.error(`There is no step ${unknown}. The steps are: ${names.join(', ')}`)
  process.exit(1)
}
const chosen = new Set(asked.length ? asked.flatMap((name) => [name, ...(needs[name] ?? [])]) : names)

const passed = []
const failed = []

async function check([name, work]) {
  const start = performance.now()
  const report = (mark, text = '') =>
    console.log(`${mark} ${name} (${Math.round((performance.now() - start) / 1000)} s)\n${text}`.trimEnd())
  try {
    report('✔', await work())
    return true
  } catch (error) {
    report('✖', error.message)
    return false
  }
}

for (const round of rounds) {
  const steps = Object.entries(round).filter(([name]) => chosen.has(name))
  if (steps.length) console.log(`\nRunning ${steps.map(([name]) => name).join(', ')} …`)
  const outcomes = await Promise.all(steps.map(check))
  steps.forEach(([name], index) => (outcomes[index] ? passed : failed).push(name))
  if (failed.length) break
}

if (failed.length) console.log(`\nStopped: ${failed.join(' and ')} failed.`)
console.log(`\n${passed.length} passed, ${failed.length} failed`)
process.exitCode = failed.length ? 1 : 0
