// Gets a browser for the journeys, unless there is one.
import { spawnSync } from 'node:child_process'
import { findBrowser, findCommand } from './browser'

const run = (...[command, ...args]: string[]) =>
  spawnSync(command!, args, { stdio: ['ignore', 'ignore', 'pipe'], encoding: 'utf8' })

/** Debian's package brings the libraries that a browser needs, but only root may install it. */
const installPackage = () => {
  const asRoot = process.getuid?.() === 0 ? ['env'] : ['sudo', '-n']
  const environment = ['LC_ALL=C', 'DEBIAN_FRONTEND=noninteractive']
  // So it waits for another one that installs, but never for one that updates the lists.
  const aptGet = [...asRoot, ...environment, 'apt-get', '-qq', '-o', 'DPkg::Lock::Timeout=300']
  const isBusy = () => run(...aptGet, 'update').stderr?.includes('Could not get lock')
  for (let waits = 0; waits < 60 && isBusy(); waits++) run('sleep', '5')
  const install = (name: string) => run(...aptGet, 'install', '--no-install-recommends', name)
  // Not every release has the small one, which is enough for journeys.
  install('chromium-headless-shell')
  if (!findBrowser()) install('chromium')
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
