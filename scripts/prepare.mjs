// What the project's commands need before anything else: a Node that is new enough, and what the lock file lists.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Ends the command with one line that says what to do. */
export const fail = message => {
  console.error(message)
  process.exit(1)
}

const isOlder = (version, least) => {
  const [a, b] = [version, least].map(text => text.split('.').map(Number))
  const place = a.findIndex((number, i) => number !== b[i])
  return place >= 0 && a[place] < b[place]
}

export const prepare = () => {
  const { engines } = JSON.parse(readFileSync(`${root}package.json`, 'utf8'))
  const least = engines.node.replace('>=', '')
  if (isOlder(process.versions.node, least))
    fail(`This needs Node ${least} or newer; here is ${process.versions.node}.`)

  const lock = createHash('sha256')
    .update(readFileSync(`${root}package-lock.json`))
    .digest('hex')
  const mark = `${root}node_modules/.installed`
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return
  console.log('Installing what is missing …')
  const { status, stderr, error } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    // A tool for uploads would fetch itself from elsewhere; nothing here uses it.
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
    encoding: 'utf8',
    shell: process.platform === 'win32',
  })
  if (status !== 0) {
    const reason =
      error?.message ??
      /npm error (?!code |errno |syscall )(.+)/.exec(stderr)?.[1] ??
      `npm ended with ${status}`
    fail(`Installing failed: ${reason}. "npm ci" tells more.`)
  }
  writeFileSync(mark, lock)
}

/** Keeps Expo's commands quiet and offline. */
export const expoEnvironment = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
}
export const expo = `${root}node_modules/expo/bin/cli`
