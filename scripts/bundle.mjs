// Bundles the app for one platform into app/dist: "web", "android" or "ios". "gallery" bundles the gallery.
import { spawnSync } from 'node:child_process'
import { expo, expoEnvironment, prepare, root } from './prepare.mjs'

prepare()
const [folder, platform] = process.argv[2] === 'gallery' ? ['gallery', 'web'] : ['app', process.argv[2]]
const { status } = spawnSync(
  process.execPath,
  [expo, 'export', '--platform', platform, '--output-dir', `dist/${platform}`],
  { cwd: `${root}${folder}`, env: { ...process.env, ...expoEnvironment }, stdio: 'inherit' },
)
process.exit(status ?? 1)
