import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { type Browser, chromium } from 'playwright-core'
import { pressLikePeople } from './pressLikePeople'
import { type Folder, serve } from './serve'

const NAMES = [
  // Chromium without what draws windows on a screen. It is quicker for that.
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
]

export const findCommand = (name: string) => {
  const { stdout, status } = spawnSync(process.platform === 'win32' ? 'where' : 'which', [name], {
    encoding: 'utf8',
  })
  return status === 0 ? stdout.split('\n')[0]!.trim() : undefined
}

/** This machine's browser, or else the one that `npm run browser` has downloaded. */
export const findBrowser = () => {
  const { CHROMIUM } = process.env
  if (CHROMIUM) return CHROMIUM
  for (const name of NAMES) {
    const path = findCommand(name)
    if (path) return path
  }
  const downloaded = chromium.executablePath()
  return existsSync(downloaded) ? downloaded : undefined
}

export const launchBrowser = (args: string[] = []) => {
  const executablePath = findBrowser()
  if (!executablePath) throw new Error('No browser was found. "npm run browser" gets one.')
  return chromium.launch({ executablePath, args: ['--disable-quic', ...args] })
}

/** Has the browser grant a camera, which films the sample insurance card (`backend/insurance/card.png`) on a table. */
export const MADE_UP_CAMERA = [
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  `--use-file-for-fake-video-capture=${fileURLToPath(new URL('insuranceCard.mjpeg', import.meta.url))}`,
]

/** One browser and one exported site, for all pages that a file of journeys opens. */
export const openSite = async (folder: Folder, browserArgs?: string[]) => {
  // Before the browser, which would stay open if nothing is exported yet.
  const site = await serve(folder)
  const browser = await launchBrowser(browserArgs)
  return {
    openPage: (options: PageOptions = {}) => openPage(browser, site.url, options),
    close: async () => {
      await browser.close()
      site.close()
    },
  }
}

interface PageOptions {
  viewport?: { width: number; height: number }
  nativeConfiguration?: object
  /** Errors that the page may have. */
  expected?: RegExp
  /** The preferred language of the browser: "es-MX". */
  locale?: string
  /** Of another browser than it is. */
  userAgent?: string
  /** A page of another website. */
  url?: string
}

/** A page that has kept nothing. `checkErrors` and `close` fail if it had an error that wasn't expected. */
const openPage = async (
  browser: Browser,
  site: string,
  {
    viewport = { width: 390, height: 844 },
    nativeConfiguration = {},
    expected,
    locale,
    userAgent,
    url = site,
  }: PageOptions,
) => {
  // Without motion a page has gone as soon as its successor stands, and no press meets both.
  const context = await browser.newContext({
    baseURL: url,
    viewport,
    locale,
    userAgent,
    hasTouch: true,
    reducedMotion: 'reduce',
  })
  await context.addInitScript(
    configuration => Object.assign(globalThis, { nativeConfiguration: configuration }),
    nativeConfiguration,
  )
  const page = await context.newPage()
  await pressLikePeople(page)
  // A busy machine is several times slower, above all with its first pages.
  page.setDefaultTimeout(60_000)
  const errors: string[] = []
  page.on('pageerror', error => errors.push(error.message))
  page.on('console', message => {
    if (message.type() === 'error') errors.push(message.text())
  })
  await page.goto(url)

  const checkErrors = () => {
    const unexpected = errors.filter(error => !expected?.test(error))
    if (unexpected.length) throw new Error(`The page had errors:\n${unexpected.join('\n')}`)
  }
  const close = async () => {
    await context.close()
    checkErrors()
  }
  return { page, checkErrors, close }
}

export type OpenedPage = Awaited<ReturnType<typeof openPage>>
