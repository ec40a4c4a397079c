import { existsSync, readFileSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'
import { fileURLToPath } from 'node:url'

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
}

export type Folder = 'app' | 'gallery' | 'scripts/emptyApp' | 'scripts/barePage'

/** Serves what was exported as a website does: what is no file is its page. */
export const serve = async (folder: Folder) => {
  const site = fileURLToPath(new URL(`../${folder}/dist/web`, import.meta.url))
  if (!existsSync(`${site}/index.html`))
    throw new Error(`Nothing is exported in ${folder} yet: npm run bundle:web, bundle:gallery`)
  const server = createServer(({ url }, response) => {
    const asked = join(site, normalize(decodeURIComponent(new URL(url!, 'http://localhost').pathname)))
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : `${site}/index.html`
    response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream')
    response.end(readFileSync(file))
  })
  await new Promise<void>(resolve => server.listen(0, 'localhost', resolve))
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.close()
      server.closeAllConnections()
    },
  }
}
