// Makes the native projects of both phones (on Windows only Android's) from a copy of the app, and throws them away. Otherwise
// nobody would notice before the next release that a plugin in app.json no longer fits Expo.
import { spawnSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, readdirSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expo, expoEnvironment, prepare, root } from './prepare.mjs'

await prepare()
// A developer's own native projects, bundles and settings of a release.
const NOT_COPIED = /^(android|ios|dist|\.expo|\.env.*)$/

const folder = mkdtempSync(join(tmpdir(), 'native-'))
process.on('exit', () => rmSync(folder, { recursive: true, force: true }))
// Ctrl+C ends Expo's command, and then this one. Without a handler it would end both at once, and the copy would stay.
process.on('SIGINT', () => {})

const app = join(folder, 'app')
mkdirSync(app)
for (const name of readdirSync(join(root, 'app')))
  if (!NOT_COPIED.test(name)) cpSync(join(root, 'app', name), join(app, name), { recursive: true })
// Windows lets everybody make a "junction", but not a link. Other systems ignore the word.
symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction')

const { status } = spawnSync(process.execPath, [expo, 'prebuild', '--no-install'], {
  cwd: app,
  env: {
    ...process.env,
    ...expoEnvironment,
    // Expo unpacks its template into the folder for temporary files, and leaves it there.
    TMPDIR: folder,
    TEMP: folder,
    TMP: folder,
    // With a token there is one more plugin, as in each release.
    SENTRY_AUTH_TOKEN: 'none',
  },
  stdio: ['ignore', 'inherit', 'inherit'],
})
process.exit(status ?? 1)
