/*
 * Opens an exported app in a real browser and gives back a function that stops everything again.
 * openApp starts a back end first and passes its addresses to openPage, which serves the exported
 * files, launches the browser and puts the addresses into a global variable of the page. Errors on
 * the page are gathered from the start, but reported only at the end, when close throws them. The
 * gallery takes the same path without a back end.
 */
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

type Folder = 'app' | 'gallery' | 'scripts/emptyApp'

/** Serves what was exported as a website does: what is no file is its page. */
export const serve = async (folder: Folder) => {
  const site = fileURLToPath(new URL(`../${folder}/dist/web`, import.meta.url))
  // Without this check, the lack of an export would show only later, when a request fails to read
  // index.html.
  if (!existsSync(`${site}/index.html`))
    throw new Error(`Nothing is exported in ${folder} yet: npm run bundle:web, bundle:gallery`)
  const server = createServer(({ url }, response) => {
    const asked = join(site, normalize(decodeURIComponent(new URL(url!, 'http://localhost').pathname)))
    // The path "/" leads to the folder itself, which exists, so isFile is needed to give
    // index.html for it.
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : `${site}/index.html`
    response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream')
    response.end(readFileSync(file))
  })
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  await new Promise<void>(resolve => server.listen(0, 'localhost', resolve))
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.close()
      // close only refuses new connections and would wait for those that are still open.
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

/**
 * The path in CHROMIUM wins and is taken as it is. Otherwise the names are tried in order, and the
 * first one found on the search path is used.
 */
export const findBrowser = () => {
  const { CHROMIUM } = process.env
  if (CHROMIUM) return CHROMIUM
  for (const name of NAMES) {
    const { stdout, status } = spawnSync(process.platform === 'win32' ? 'where' : 'which', [name], {
      encoding: 'utf8',
    })
    // On Windows, "where" can list several paths, one on each line. The first counts, and trim
    // removes the carriage return after it.
    if (status === 0) return stdout.split('\n')[0]!.trim()
  }
  throw new Error(
    'No browser was found. Install Chromium ("apt-get install chromium"), or put its path into CHROMIUM.',
  )
}

/** A page in a phone-sized browser. `close` fails if the page had an error that doesn't match `expected`. */
const openPage = async (folder: Folder, nativeConfiguration = {}, expected?: RegExp) => {
  const executablePath = findBrowser()
  const site = await serve(folder)
  const browser = await chromium.launch({ executablePath, args: ['--disable-quic'] })
  // Without motion a page has gone as soon as its successor stands, and no press meets both.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    reducedMotion: 'reduce',
  })
  // Such a script runs before the page's own ones at every load, so the configuration is there
  // after a reload, too.
  await context.addInitScript(
    configuration => Object.assign(globalThis, { nativeConfiguration: configuration }),
    nativeConfiguration,
  )
  const page = await context.newPage()
  page.setDefaultTimeout(10_000)
  const errors: string[] = []
  // Both listeners must be in place before the page is opened, or errors of the first load would
  // be missed.
  page.on('pageerror', error => errors.push(error.message))
  page.on('console', message => {
    if (message.type() === 'error') errors.push(message.text())
  })
  await page.goto(site.url)

  const close = async () => {
    // The browser and the server stop before the errors are looked at, so that nothing keeps
    // running when this throws.
    await browser.close()
    site.close()
    // Without a pattern, every error is unexpected.
    const unexpected = errors.filter(error => !expected?.test(error))
    if (unexpected.length) throw new Error(`The page had errors:\n${unexpected.join('\n')}`)
  }
  return { page, close }
}

/** The exported app, with a back end of its own. The ports are free ones, so that journeys run beside `npm start`. */
export const openApp = async (expected?: RegExp) => {
  const backend = await startBackend({ websitePort: 0, enrollmentPort: 0 })
  try {
    const configuration = {
      URL_ENVIRONMENT: 'LOCALHOST',
      WEBSITE_URL: backend.websiteUrl,
      ENROLLMENT_URL: backend.enrollmentUrl,
    }
    const { page, close } = await openPage('app', configuration, expected)
    // The back end stops even if closing the page fails, and the caller still gets that failure.
    return { page, backend, close: () => close().finally(backend.close) }
  } catch (error) {
    // If the page can't be opened, the caller gets no close function, so the back end has to be
    // stopped here.
    await backend.close()
    throw error
  }
}

export const openGallery = () => openPage('gallery')
