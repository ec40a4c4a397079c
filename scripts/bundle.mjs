// Bundles the app for one platform into app/dist: "web", "android" or "ios". "gallery" and "empty" bundle the gallery and
// an empty app for the browser, each into its own folder.
import { spawnSync } from 'node:child_process'
import { expo, expoEnvironment, prepare, root } from './prepare.mjs'

await prepare()
const others = { gallery: 'gallery', empty: 'scripts/emptyApp' }
const folder = others[process.argv[2]] ?? 'app'
const platform = folder === 'app' ? process.argv[2] : 'web'
const { status } = spawnSync(
  process.execPath,
  [expo, 'export', '--platform', platform, '--output-dir', `dist/${platform}`],
  { cwd: `${root}${folder}`, env: { ...process.env, ...expoEnvironment }, stdio: 'inherit' },
)
process.exit(status ?? 1)
