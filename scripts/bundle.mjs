// Bundles the app for one platform into app/dist: "web", "android" or "ios". "gallery" and "empty" bundle the gallery and
// the two pages that the start is compared with (benchStart.ts) for the browser, each into its own folder.
import { spawnSync } from 'node:child_process'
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
