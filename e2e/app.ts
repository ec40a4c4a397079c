import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { startBackend } from '../backend/backend'

const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
}

/** Serves what was exported as a website does: what is no file is its page. */
const serve = async (folder: 'app' | 'gallery') => {
  const site = fileURLToPath(new URL(`../${folder}/dist/web`, import.meta.url))
  if (!existsSync(`${site}/index.html`))
    throw new Error(`There is nothing exported yet: npm run bundle:${folder === 'app' ? 'web' : folder}`)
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

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
]

const findBrowser = () => {
  const { CHROMIUM } = process.env
  if (CHROMIUM) return CHROMIUM
  for (const name of NAMES) {
    const { stdout, status } = spawnSync(process.platform === 'win32' ? 'where' : 'which', [name], {
      encoding: 'utf8',
    })
    if (status === 0) return stdout.split('\n')[0]!.trim()
  }
  throw new Error(
    'No browser was found. Install Chromium ("apt-get install chromium"), or put its path into CHROMIUM.',
  )
}

/** A page in a phone-sized browser. `close` fails if the page had an error that nobody expected. */
const openPage = async (folder: 'app' | 'gallery', nativeConfiguration = {}) => {
  const executablePath = findBrowser()
  const site = await serve(folder)
  const browser = await chromium.launch({ executablePath, args: ['--disable-quic'] })
  // Without motion a page has gone as soon as its successor stands, and no press meets both.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    reducedMotion: 'reduce',
  })
  await context.addInitScript(
    configuration => Object.assign(globalThis, { nativeConfiguration: configuration }),
    nativeConfiguration,
  )
  const page = await context.newPage()
  page.setDefaultTimeout(10_000)
  const errors: string[] = []
  page.on('pageerror', error => errors.push(error.message))
  page.on('console', message => {
    if (message.type() === 'error') errors.push(message.text())
  })
  await page.goto(site.url)

  const close = async () => {
    await browser.close()
    site.close()
    if (errors.length) throw new Error(`The page had errors:\n${errors.join('\n')}`)
  }
  return { page, close }
}

/** The exported app, with a back end of its own. The ports are free ones, so that journeys run beside `npm start`. */
export const openApp = async () => {
  const backend = await startBackend({ websitePort: 0, enrollmentPort: 0 })
  try {
    const { page, close } = await openPage('app', {
      URL_ENVIRONMENT: 'LOCALHOST',
      WEBSITE_URL: backend.websiteUrl,
      ENROLLMENT_URL: backend.enrollmentUrl,
    })
    return { page, backend, close: () => close().finally(backend.close) }
  } catch (error) {
    await backend.close()
    throw error
  }
}

export const openGallery = () => openPage('gallery')
