/*
 * Starts an HTTP server on localhost for one exported folder. A request is offered to `passOn`
 * first; if that doesn't take it, its path is looked up under `dist/web`, and a path without a
 * file there gets `index.html`. The caller receives the address and has to call `close` when done.
 */
import { existsSync, readFileSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'
import { fileURLToPath } from 'node:url'
import { passOn } from './passOn'

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
}

export type Folder = 'app' | 'gallery' | 'scripts/emptyApp' | 'scripts/barePage'

/**
 * Serves what was exported as a website does: what is no file is its page. `website` is the back end that it passes the
 * calls of staff pages on to.
 */
export const serve = async (folder: Folder, website?: string) => {
  const site = fileURLToPath(new URL(`../${folder}/dist/web`, import.meta.url))
  if (!existsSync(`${site}/index.html`))
    throw new Error(`Nothing is exported in ${folder} yet: npm run bundle:web, bundle:gallery`)
  const server = createServer((request, response) => {
    if (passOn(website, request, response)) return
    const asked = join(
      site,
      normalize(decodeURIComponent(new URL(request.url!, 'http://localhost').pathname)),
    )
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : `${site}/index.html`
    response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream')
    response.end(readFileSync(file))
  })
  // Port 0 lets the system pick a free port. Its number is known only once listening has begun, so
  // the address is read after this wait.
  await new Promise<void>(resolve => server.listen(0, 'localhost', resolve))
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    // `server.close` stops new connections; the ones a browser still holds are cut off, so that
    // they don't keep the process alive.
    close: () => {
      server.close()
      server.closeAllConnections()
    },
  }
}
