// What the project's commands need before anything else: a Node that is new enough, and what the lock file lists.
import { spawn } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { endWithParent } from './endWithParent.mjs'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Ends the command with one line that says what to do. */
export const fail = message => {
  console.error(message)
  process.exit(1)
}

const isOlder = (version, least) => {
  const [a, b] = [version, least].map(text => text.split('.').map(Number))
  const index = a.findIndex((number, i) => number !== b[i])
  return index >= 0 && a[index] < b[index]
}

const readJson = path => JSON.parse(readFileSync(`${root}${path}`, 'utf8'))

/** `versions` is a list such as "^20.19.4 || >=22.13.0". */
const isAmong = (version, versions) =>
  versions.split(' || ').some(range => {
    const least = range.replace(/^\D+/, '')
    return !isOlder(version, least) && (range.startsWith('>') || parseInt(version) === parseInt(least))
  })

/** Compares with npm's own list of what it has installed. What is optional may be for other platforms. */
const isInstalled = () => {
  const list = 'node_modules/.package-lock.json'
  if (!existsSync(`${root}${list}`)) return false
  const wanted = readJson('package-lock.json').packages
  const installed = readJson(list).packages
  return Object.keys({ ...wanted, ...installed }).every(
    path =>
      !path ||
      wanted[path]?.version === installed[path]?.version ||
      (wanted[path]?.optional && !installed[path]),
  )
}

/** The command and the arguments for `spawn`. On Windows only a shell finds npm, and with a shell all is one text. */
export const npmCommand = (...args) =>
  process.platform === 'win32' ? [['npm', ...args].join(' '), []] : ['npm', args]

/** Resolves with what npm has to say about a failure, and with nothing if all went well. */
const npm = (args, timeout) =>
  new Promise(resolve => {
    const child = spawn(...npmCommand(...args, '--loglevel=error'), {
      cwd: root,
      // A tool for uploads would fetch itself from elsewhere; nothing here uses it.
      env: { ...process.env, ...endWithParent, SENTRYCLI_SKIP_DOWNLOAD: '1' },
      stdio: ['ignore', 'ignore', 'pipe'],
      shell: process.platform === 'win32',
      timeout,
    })
    let errors = ''
    child.stderr.on('data', text => (errors += text))
    child.on('error', error => resolve(error.message))
    child.on('close', code => resolve(code === 0 ? undefined : errors || `npm ended with ${code}`))
  })

const install = async () => {
  // Without a network npm goes on trying for minutes. An answer like "404" will do: not every registry knows pings.
  const unreachable = await npm(['ping', '--fetch-retries=0'], 20_000)
  if (unreachable && !/code E\d/.test(unreachable))
    fail('Packages are missing, and their registry can\'t be reached. "npm ping" tells more.')

  process.stdout.write('Installing what is missing. The first time takes up to a few minutes ')
  const dots = setInterval(() => process.stdout.write('.'), 2000)
  const errors = await npm(['ci', '--no-audit', '--no-fund'])
  clearInterval(dots)
  console.log()
  if (errors) {
    const reason = /npm error (?!code |errno |syscall )(.+)/.exec(errors)?.[1] ?? errors
    fail(`Installing failed: ${reason}. "npm ci" tells more.`)
  }
}

export const prepare = async () => {
  const { node } = readJson('package.json').engines
  if (!isAmong(process.versions.node, node))
    fail(`This needs Node ${node.replace('||', 'or')}; here is ${process.versions.node}.`)
  if (!isInstalled()) await install()
}

/**
 * Keeps Expo's commands quiet and offline, and from reading app/.env: that has the settings of a release. What they make is for
 * the local back end.
 */
export const expoEnvironment = {
  EXPO_NO_DOTENV: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
  URL_ENVIRONMENT: 'LOCALHOST',
}
export const expo = `${root}node_modules/expo/bin/cli`
