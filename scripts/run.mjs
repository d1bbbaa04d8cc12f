import { spawn } from 'node:child_process'
import { createRequire } from 'node:module'
import { delimiter, resolve } from 'node:path'
import { stripVTControlCharacters } from 'node:util'

export const PROJECT = resolve(import.meta.dirname, '..')

/** Nothing that this project runs reports to anybody, asks anything on the terminal or needs a network. */
export const offline = {
  // The settings of a release stand there. Nobody wants to develop against the company's real server.
  EXPO_NO_DOTENV: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_QR_CODE: '1',
  // Without it the tools announce themselves on the local network and fetch a debugger.
  EXPO_UNSTABLE_HEADLESS: '1',
}

/** Runs a command, the project's own tools included. Yields all that it printed, and fails with it. */
export function run(command, args, { cwd = PROJECT, env } = {}) {
  const path = [resolve(PROJECT, 'node_modules/.bin'), process.env.PATH].join(delimiter)
  const child = spawn(command, args, {
    cwd,
    env: { ...process.env, ...env, PATH: path },
    stdio: ['ignore', 'pipe', 'pipe'],
  })
  let output = ''
  for (const stream of [child.stdout, child.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text))
  return new Promise((done, fail) => {
    child.on('error', fail)
    child.on('close', (code) => {
      const text = stripVTControlCharacters(output)
      if (code === 0) done(text)
      else fail(new Error(text || `${command} ended with ${code}`))
    })
  })
}

/** Runs one of the application's tools, such as `expo('export')`, as a machine would: without a single question. */
export const expo = (args, { cwd, env } = {}) =>
  run(process.execPath, [createRequire(import.meta.url).resolve('expo/bin/cli'), ...args], {
    cwd,
    env: { ...offline, CI: '1', ...env },
  })
