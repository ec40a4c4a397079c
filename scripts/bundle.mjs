// Bundles the app for one platform into app/dist: "web", "android" or "ios". "gallery" and "empty" bundle the gallery and
// the two pages that the start is compared with (benchStart.ts) for the browser, each into its own folder.
import { spawnSync } from 'node:child_process'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { expo, expoEnvironment, prepare, root } from './prepare.mjs'

await prepare()
const target = process.argv[2]
const others = { gallery: ['gallery'], empty: ['scripts/emptyApp', 'scripts/barePage'] }
const platform = others[target] ? 'web' : target
// Only a phone's engine reads bytecode. Without it, e2e/phone runs the bundle.
const options = platform === 'web' ? [] : ['--no-bytecode', '--no-minify']
for (const folder of others[target] ?? ['app']) {
  const { status } = spawnSync(
    process.execPath,
    [expo, 'export', '--platform', platform, '--output-dir', `dist/${platform}`, ...options],
    { cwd: `${root}${folder}`, env: { ...process.env, ...expoEnvironment }, stdio: 'inherit' },
  )
  if (status !== 0) process.exit(status ?? 1)
}

// Has the browser compile the code of all screens when it has fetched it, while Login is shown, and not when Today opens.
if (target === 'web') {
  const folder = `${root}app/dist/web/_expo/static/js/web`
  const file = `${folder}/${readdirSync(folder).find(name => name.startsWith('sessionScreens'))}`
  writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`)
}
