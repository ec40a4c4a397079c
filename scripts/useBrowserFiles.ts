// Import this before any module of the app: Node can't run the phones' files of packages/platform, only the browser's.
import { existsSync } from 'node:fs'
import Module from 'node:module'

type Resolve = (...request: unknown[]) => string

const resolver = Module as unknown as { _resolveFilename: Resolve }
const resolve = resolver._resolveFilename
resolver._resolveFilename = (...request) => {
  const file = resolve(...request)
  const browserFile = file.replace(/\.tsx?$/, '.web$&')
  return existsSync(browserFile) ? browserFile : file
}
