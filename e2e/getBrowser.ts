// Gets a browser for the journeys, unless there is one.
import { spawnSync } from 'node:child_process'
import { findBrowser, findCommand } from './browser'

const run = (...[command, ...args]: string[]) => spawnSync(command!, args, { stdio: 'ignore' })

/** Debian's package brings the libraries that a browser needs, but only root may install it. */
const installPackage = () => {
  const asRoot = process.getuid?.() === 0 ? ['env'] : ['sudo', '-n']
  const aptGet = [...asRoot, 'DEBIAN_FRONTEND=noninteractive', 'apt-get', '-qq']
  run(...aptGet, 'update')
  run(...aptGet, 'install', '--no-install-recommends', 'chromium')
}

/** Playwright keeps it in a folder of its own, where findBrowser looks too. */
const download = () =>
  run(process.execPath, 'node_modules/playwright-core/cli.js', 'install', '--no-shell', 'chromium')

if (!findBrowser()) {
  console.log('Installing a browser …')
  if (findCommand('apt-get')) installPackage()
  if (!findBrowser()) download()
  if (!findBrowser()) {
    console.error('That failed. Install Chrome or Chromium yourself, and put its path into CHROMIUM.')
    process.exitCode = 1
  }
}
